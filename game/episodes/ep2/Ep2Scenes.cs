namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep2_monsignorIntro : RoomScene;

public sealed class ep2_corridorHpn : RoomScene;

public sealed class ep2_drOfficeIntro : RoomScene;

public sealed class ep2_burialIntro : RoomScene;

public sealed class ep2_frontYard : RoomScene;

public sealed class ep2_backyard : RoomScene;

public sealed class ep2_beach : RoomScene;

public sealed class ep2_hall : RoomScene;

public sealed class ep2_patientsCorridor : RoomScene;

public sealed class ep2_nunsBedroom : RoomScene;

public sealed class ep2_window : RoomScene;

public sealed class ep2_bathroom : RoomScene;

public sealed class ep2_classroom : RoomScene;

public sealed class ep2_firstFloorCorridor : RoomScene;

public sealed class ep2_monsignorCorridorRmb : RoomScene;

public sealed class ep2_monsignorRmb : RoomScene;

public sealed class ep2_monsignorCorridor : RoomScene;

public sealed class ep2_monsignor : RoomScene;

public sealed class ep2_studentsBedroomRmb : RoomScene;

public sealed class ep2_studentsBedroom : RoomScene;

public sealed class ep2_studentsBedroomNgt : RoomScene;

public sealed class ep2_firstFloorCorridorNgt : RoomScene;

public sealed class ep2_hallNgt : RoomScene;

public sealed class ep2_patientsCorridorNgt : RoomScene;

public sealed class ep2_classroomNgt : RoomScene;

public sealed class ep2_theatre : RoomScene;

public sealed class ep2_basement : RoomScene;

public sealed class ep2_secretRoomRmb : RoomScene;

public sealed class ep2_secretRoom : RoomScene;
