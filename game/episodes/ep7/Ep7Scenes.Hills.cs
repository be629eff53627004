namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep7_holeHill : RoomScene;

public sealed class ep7_ruinedChapel : RoomScene;

public sealed class ep7_lightHouseExt : RoomScene;

public sealed class ep7_rocksHill : RoomScene;

public sealed class ep7_ravine : RoomScene;

public sealed class ep7_gateHill : RoomScene;
