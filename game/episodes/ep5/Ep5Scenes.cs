namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep5_brickeduphouse : RoomScene;

public sealed class ep5_escapeTheRoomNightmare : RoomScene;

public sealed class ep5_eastHillEntrance : RoomScene;
