namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep7_quay : RoomScene;

public sealed class ep7_yard : RoomScene;

public sealed class ep7_burntHouseExt : RoomScene;

public sealed class ep7_brewery : RoomScene;

public sealed class ep7_parlour : RoomScene;

public sealed class ep7_credits : RoomScene;
