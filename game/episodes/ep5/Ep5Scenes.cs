namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep5_startoptions : RoomScene;

public sealed class ep5_coldOpen : RoomScene;

public sealed class ep5_opening : RoomScene;

public sealed class ep5_zizuvuraznightmare : RoomScene;

public sealed class ep5_wakeup : RoomScene;

public sealed class ep5_carriageWay : RoomScene;

public sealed class ep5_map : RoomScene;

public sealed class ep5_eastHillEntrance : RoomScene;

public sealed class ep5_frontyard : RoomScene;

public sealed class ep5_hall : RoomScene;

public sealed class ep5_archive : RoomScene;

public sealed class ep5_recreationWard : RoomScene;

public sealed class ep5_mirrorRoom : RoomScene;

public sealed class ep5_zizuvurazOffice : RoomScene;

public sealed class ep5_soldierTale : RoomScene;

public sealed class ep5_backyard : RoomScene;

public sealed class ep5_gallery : RoomScene;

public sealed class ep5_genericRoom : RoomScene;

public sealed class ep5_holeRoom : RoomScene;

public sealed class ep5_sealedRoom : RoomScene;

public sealed class ep5_restrainRoom : RoomScene;

public sealed class ep5_credits : RoomScene;
