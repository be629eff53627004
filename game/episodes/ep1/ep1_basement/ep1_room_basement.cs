/*
 * Sets up and runs the cellar: Awake brings in the figure with the lamp, Start begins the
 * ambience, and Exit stops that loop and switches near interaction off again. When CATMEOW_ACTIVE
 * is set, Start goes through HearCat and does not itself call RoomStartDone.
 */
namespace Lantern.Graphs;

/// <summary>The cellar, where the cat is nearest.</summary>
public sealed class ep1_room_basement : Ep1CatRoomGraph
{
    public required List<SceneObject> SpawnPoints;

    public ep1_room_basement() => OnRoom(Awake, Start, Exit, GiveDebugItems);

    async Chain Awake()
    {
        EnableNearInteraction(true);
        StopSong(1);
        await SpawnAndCount(SpawnPoints, "VarazaLamp", "varazaLamp");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySound("FX_BASEMENT_AMBIENCE", loop: true);
        if (FlagBoolCheck("CATMEOW_ACTIVE"))
            await HearCat("FX_CAT_HERE");
        else
            RoomStartDone();
    }

    protected override async Chain FollowCat()
    {
        // The flag keeps the hint and the swap from the silent wall to the hole to a single run.
        if (FlagBoolCheck("CAT_BASEMENT_NOTICED"))
            return;
        await ThinkInCutscene("CAT_HINT");
        FlagBoolSet("CAT_BASEMENT_NOTICED", true);
        DisableObjects("INT_SILENT_WALL", "CMB_SILENT_WALL");
        EnableObjects("INT_WALLHOLE1", "CMB_WALLHOLE");
    }

    async Chain Exit()
    {
        EnableNearInteraction(false);
        StopSound("FX_BASEMENT_AMBIENCE", 0.25f);
        RoomExitDone();
    }
}
