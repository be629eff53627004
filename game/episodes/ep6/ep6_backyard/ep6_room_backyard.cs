/*
 * Prepares the yard at each entry and plays the first meeting with the housekeeper. Awake settles
 * which roots and people are present and spawns either both men or the player alone; Start then
 * begins the ambience and, on the first visit, the cutscene that leads to the bedroom. Both steps
 * follow the one answer kept in BackyardFirstCTS.
 */
namespace Lantern.Graphs;

/// <summary>The first visit ends at the bedside. The housekeeper digs until the envelope is opened; her trench is bridged once the globe is.</summary>
public sealed class ep6_room_backyard : ManorYardGraph
{
    public required SceneObject rizadavu_backyard_cts_sp;
    public required SceneObject zizuvuraz_backyard_cts_sp;
    public required SceneObject ObstacleHousekeeper;
    public required SceneObject INT_ROOT1;
    public required SceneObject INT_ROOT2;

    /// <summary>
    /// Set in Awake and read in Start, so that both take the same branch without asking Once a
    /// second time.
    /// </summary>
    bool BackyardFirstCTS;

    protected override async Chain Awake()
    {
        // The swap belongs to the first entry after the tree was watched. Made at every visit, it
        // would bring INT_ROOT2 back after the dig.
        if (FlagFirstTime("TREE_WATCHED", true, "BACKYARD"))
        {
            EnableObject(INT_ROOT2);
            DisableObject(INT_ROOT1);
        }
        if (FlagFirstTime("ENVELOPE_GIVEN", true, "BACKYARD"))
            DisableAllChildren("HOUSEKEEPER_BACKYARD");
        else
            Nested<ep6_kitchen_housekeeper_dialog_choices>().In();
        BackyardFirstCTS = Once("BACKYARD_INITIAL_CTS");
        await (BackyardFirstCTS ? BringBoth() : BringHim());
        RoomAwakeDone();
    }

    protected override async Chain Start()
    {
        PlaySound("AMB_EXTERIOR_HOUSE", loop: true);
        StopSound("AMB_FOREST", .5f);
        StopSound("AMB_INTERIOR_HOUSE", .5f);
        if (BackyardFirstCTS)
            _ = MeetHousekeeper();
        else
            RoomStartDone();
        ResumeMusic();
    }

    protected override async Chain Debug()
    {
        // With the first meeting marked as played, a debug start takes the BringHim path, and
        // TREE_WATCHED brings out the marked root.
        FlagBoolSet("BACKYARD_INITIAL_CTS", true);
        FlagBoolSet("BACKYARD_INITIAL_CTS_DONE", true);
        FlagBoolSet("TREE_WATCHED", true);
    }

    async Chain BringBoth()
    {
        await SpawnCharacter("rizadavu", rizadavu_backyard_cts_sp, out _);
        await SpawnCharacter("zizuvuraz", zizuvuraz_backyard_cts_sp, out var doctor);
        CameraFollowObject(doctor, true);
    }

    async Chain BringHim()
    {
        await SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz");
        // Until the globe is solved the trench stays blocked, the planks hidden and the gate as
        // Build left it.
        if (!FlagBoolCheck("GLOBEPUZZLE_SOLVED"))
            return;
        ToggleComponent<PathObstacle>(ObstacleHousekeeper, false);
        EnableObject("GFX_TRENCH_PLANKS");
        DoorOpen("DOOR_BACKYARD_GARDEN");
        // Moves the place from which the gate is used across the trench, from x 2150 to 2470. The
        // obstacle has to be off for him to get there.
        FindObject("DOOR_BACKYARD_GARDEN")!.Get<Door>()!.RallyPoint = FindObject("BEFORE_GATE");
    }

    async Chain MeetHousekeeper()
    {
        ShowInventory(false);
        CutsceneStart();
        await Delay(1.5f);
        _ = PlayCharacterAnimation("Rizadavu", Idle, Orientation.NormalRight);
        await Delay(1);
        _ = PlayCharacterAnimation("Zizuvuraz", Idle, Orientation.NormalRight);
        await PlayDialog("ep6_housekeeper_backyard");
        ShowInventory(false);
        CutsceneEnd();
        // The first visit ends here, so the player gets no free time in the yard before the
        // bedside scene.
        LoadRoom("ep6_bedroom", true);
    }
}
