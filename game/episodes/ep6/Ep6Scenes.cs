namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep6_hall : RoomScene;

public sealed class ep6_backyard : RoomScene;

public sealed class ep6_birdsRoom : RoomScene;

public sealed class ep6_attic : RoomScene;

public sealed class ep6_cliff : RoomScene;

public sealed class ep6_tunnel : RoomScene;

public sealed class ep6_credits : RoomScene;
