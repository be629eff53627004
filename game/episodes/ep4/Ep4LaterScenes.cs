namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep4_finalRoom : RoomScene;

public sealed class ep4_darkRoom : RoomScene;

public sealed class ep4_summerRoom : RoomScene;

public sealed class ep4_balcony : RoomScene;

public sealed class ep4_laboratory : RoomScene;

public sealed class ep4_tower : RoomScene;

public sealed class ep4_starrySky : RoomScene;

public sealed class ep4_safebox : RoomScene;

public sealed class ep4_veridovadeHouse : RoomScene;

public sealed class ep4_fog : RoomScene;

public sealed class ep4_credits : RoomScene;
