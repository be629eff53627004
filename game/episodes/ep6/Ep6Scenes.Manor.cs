/*
 * Declares empty scenes that add nothing to RoomScene and so behave just as it does. None is
 * partial, so a scene that gets a body elsewhere must lose its line here, or the name is declared
 * twice and does not compile.
 */
namespace Lantern.Rooms;

// Rooms of the manor that are not written yet, declared so that doors can lead there.

public sealed class ep6_frontyard : RoomScene;

public sealed class ep6_backyard : RoomScene;

public sealed class ep6_garden : RoomScene;

public sealed class ep6_hall : RoomScene;

public sealed class ep6_birdsRoom : RoomScene;

public sealed class ep6_downCorridor : RoomScene;

public sealed class ep6_servantsRoom : RoomScene;

public sealed class ep6_upCorridor : RoomScene;

public sealed class ep6_bedroom : RoomScene;

/// <summary>
/// Derives from RoomScene and not from ep6_bedroom, which is sealed, so nothing written for that
/// one carries over.
/// </summary>
public sealed class ep6_bedroom_posthypnosis : RoomScene;

public sealed class ep6_attic : RoomScene;

public sealed class ep6_window : RoomScene;

public sealed class ep6_switch : RoomScene;

public sealed class ep6_closedRoom : RoomScene;

public sealed class ep6_silhouettes : RoomScene;

public sealed class ep6_closedRoomDiary : RoomScene;

public sealed class ep6_libraryConversation : RoomScene;

public sealed class ep6_guestRoom : RoomScene;
