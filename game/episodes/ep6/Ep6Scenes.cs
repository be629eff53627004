namespace Lantern.Rooms;

// Scenes that are not written yet, declared so that doors can lead there. A scene moves to a file of its own with its plan.

public sealed class ep6_startoptions : RoomScene;

public sealed class ep6_coldOpen : RoomScene;

public sealed class ep6_opening : RoomScene;

public sealed class ep6_vezirHut : RoomScene;

public sealed class ep6_train : RoomScene;

public sealed class ep6_chapterTitle : RoomScene;

public sealed class ep6_basement : RoomScene;

public sealed class ep6_deadEnd : RoomScene;

public sealed class ep6_prehypnosis : RoomScene;

public sealed class ep6_hypnosis : RoomScene;

public sealed class ep6_posthypnosis : RoomScene;

public sealed class ep6_tunnel : RoomScene;

public sealed class ep6_credits : RoomScene;
