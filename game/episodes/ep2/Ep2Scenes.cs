namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep2_frontYard : RoomScene;

public sealed class ep2_backyard : RoomScene;

public sealed class ep2_beach : RoomScene;

public sealed class ep2_hall : RoomScene;

public sealed class ep2_patientsCorridor : RoomScene;

public sealed class ep2_nunsBedroom : RoomScene;

public sealed class ep2_window : RoomScene;

public sealed class ep2_bathroom : RoomScene;
