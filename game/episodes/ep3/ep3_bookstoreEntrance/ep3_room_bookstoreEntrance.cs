/*
 * Sets up the street from flags at each start: music or silence, the tree, the obstacle at the
 * gate and fast travel. GateOpened names both an event and a flag: ThroughTheTownGate sends the
 * event as he leaves, RememberOpenGate stores the flag, and the next Start reads it.
 */
namespace Lantern.Graphs;

/// <summary>The street of the bookstore; it falls silent once something has knocked twice.</summary>
public sealed class ep3_room_bookstoreEntrance : Ep3RoomGraph
{
    public const string GateOpened = "DOOR_BOOKSTOREENTRANCE_SEWERENTRANCE_OPENED";

    public required List<SceneObject> Spawpoints;

    public ep3_room_bookstoreEntrance()
    {
        OnRoom(() => AwakeWith(Spawpoints!, "varaza", "varaza"), Start, () => ExitStopping(0.5f, "FX_AMBIENCE_STREET_NIGHT"), GiveDebugItems);
        OnCustomEvent(GateOpened, RememberOpenGate);
    }

    async Chain Start()
    {
        if (FlagBoolCheck("BOOKSTOREENTRANCE_NOSONG"))
            StopSong(0.25f);
        else
            PlayNightMusic();
        PlaySound("FX_AMBIENCE_STREET_NIGHT", loop: true);
        if (FlagBoolCheck("TREE_GROWTH"))
            ShowTheTree();
        RoomStartDone();
        // The obstacle is not saved, so both cases have to be set here.
        if (FlagBoolCheck(GateOpened))
            EnableObject("NavObstacle");
        else
            DisableObject("NavObstacle");
        // What has to run at every start belongs above this return.
        if (!IsSetForTrial("BOOKSTOREENTRANCE_FAST_TRAVEL"))
            return;
        EnableFastTravel("DOOR_BOOKSTOREENTRANCE_MAUSOLEUM", true);
        EnableFastTravel("DOOR_BOOKSTOREENTRANCE_SEWERENTRANCE", true);
    }

    static void ShowTheTree()
    {
        EnableObjects("gfx_tree_bookstoreEntrance", "INT_BOOKSTORE_ROOF_IN_LEAF");
        DisableObject("INT_BOOKSTORE_ROOF");
    }

    async Chain RememberOpenGate()
    {
        EnableObject("NavObstacle");
        FlagBoolSet(GateOpened, true);
    }
}
