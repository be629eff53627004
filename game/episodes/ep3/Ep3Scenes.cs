namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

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
