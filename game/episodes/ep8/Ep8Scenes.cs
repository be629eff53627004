namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep8_frontyard : RoomScene;

public sealed class ep8_hall : RoomScene;

public sealed class ep8_corridor : RoomScene;

public sealed class ep8_bedroom : RoomScene;

public sealed class ep8_anna : RoomScene;

public sealed class ep8_office : RoomScene;

public sealed class ep8_attic : RoomScene;

public sealed class ep8_basement : RoomScene;

public sealed class ep8_basementClose : RoomScene;

public sealed class ep8_cat : RoomScene;

public sealed class ep8_backyard : RoomScene;

public sealed class ep8_m1Study : RoomScene;

public sealed class ep8_m1Office : RoomScene;

public sealed class ep8_m1AnnasRoom : RoomScene;

public sealed class ep8_beach : RoomScene;

public sealed class ep8_school : RoomScene;

public sealed class ep8_schoolBackyard : RoomScene;

public sealed class ep8_graveyard : RoomScene;

public sealed class ep8_beachMirror : RoomScene;

public sealed class ep8_schoolBackyardMirror : RoomScene;

public sealed class ep8_schoolMirror : RoomScene;

public sealed class ep8_maze : RoomScene;

public sealed class ep8_mazeMirror : RoomScene;

public sealed class ep8_f2Atelier : RoomScene;

public sealed class ep8_f2LivingRoom : RoomScene;

public sealed class ep8_f2Ending : RoomScene;
