namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep3_awakeningCoffin : RoomScene;

public sealed class ep3_forestOfMemories : RoomScene;

public sealed class ep3_schoolHallRMB : RoomScene;

public sealed class ep3_classroomRMB : RoomScene;

public sealed class ep3_varazasHouseRMB : RoomScene;

public sealed class ep3_awakeningCorridor : RoomScene;

public sealed class ep3_backstreet : RoomScene;

public sealed class ep3_backstreetPipe : RoomScene;

public sealed class ep3_backstreetNGT : RoomScene;

public sealed class ep3_zizevaruvRoom : RoomScene;

public sealed class ep3_startingStreet : RoomScene;

public sealed class ep3_fortuneTellerStreet : RoomScene;

public sealed class ep3_butcherEntrance : RoomScene;

public sealed class ep3_butcherShop : RoomScene;

public sealed class ep3_distillery : RoomScene;

public sealed class ep3_sewerEntrance : RoomScene;

public sealed class ep3_fogEntrance : RoomScene;

public sealed class ep3_fogWind : RoomScene;

public sealed class ep3_fogCrows : RoomScene;

public sealed class ep3_fogSea : RoomScene;

public sealed class ep3_fogNothing : RoomScene;

public sealed class ep3_fogFinal : RoomScene;

public sealed class ep3_sewerPipes : RoomScene;

public sealed class ep3_sewerCorridor : RoomScene;

public sealed class ep3_stairwell : RoomScene;

public sealed class ep3_bookstoreEntrance : RoomScene;

public sealed class ep3_bookstoreReception : RoomScene;

public sealed class ep3_bookstoreLectureRoom : RoomScene;

public sealed class ep3_bookstoreTreeRoom : RoomScene;

public sealed class ep3_mausoleum : RoomScene;

public sealed class ep3_hall : RoomScene;

public sealed class ep3_firstFloorCorridor : RoomScene;

public sealed class ep3_oldLadyRoom : RoomScene;

public sealed class ep3_bathroom : RoomScene;

public sealed class ep3_attic : RoomScene;

public sealed class ep3_backyard : RoomScene;

public sealed class ep3_violinistRoom : RoomScene;

public sealed class ep3_theatreEntrance : RoomScene;

public sealed class ep3_theatreCorridor : RoomScene;

public sealed class ep3_theatre : RoomScene;

public sealed class ep3_theatreStage : RoomScene;
