namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep4_startoptions : RoomScene;

public sealed class ep4_opening : RoomScene;

public sealed class ep4_veil : RoomScene;

public sealed class ep4_train : RoomScene;

public sealed class ep4_entrance : RoomScene;

public sealed class ep4_forest : RoomScene;

public sealed class ep4_frontyard : RoomScene;

public sealed class ep4_greenHouse : RoomScene;

public sealed class ep4_hall : RoomScene;

public sealed class ep4_grandfatherClock : RoomScene;

public sealed class ep4_cuckooClock : RoomScene;

public sealed class ep4_kitchen : RoomScene;

public sealed class ep4_livingRoom : RoomScene;

public sealed class ep4_firstFloorCorridorEast : RoomScene;

public sealed class ep4_firstFloorCorridorWest : RoomScene;

public sealed class ep4_office : RoomScene;

public sealed class ep4_basement : RoomScene;
