/*
 * Sets the basement up by two separate questions. STOP_MATCHES decides between darkness and the
 * hotspots of the lit room, and the lantern in the inventory decides which figure comes in and
 * whether the hole in the floor is there.
 */
namespace Lantern.Graphs;

/// <summary>Dark at every visit until the matches have run out; afterwards he comes with the lantern.</summary>
public sealed class ep6_room_basement : Graph
{
    public required List<SceneObject> SpawnPoints;
    public List<SceneObject> SceneObjectsToDisable = [];

    public ep6_room_basement() => OnRoom(Awake, Start, () => ExitStopping(.5f, "AMB_BASEMENT"), Debug);

    async Chain Awake()
    {
        EnableNearInteraction(true);
        if (FlagBoolCheck("STOP_MATCHES"))
        {
            DisableObject("GFX_LEVER_IN_PASSING");
            EnableObjects("INT_DECO_FORNITURE", "INT_BASEMENT_SUN", "INT_BASEMENT_FIGUREHEAD", "INT_BASEMENT_MARKS", "INT_BASEMENT_CASK");
        }
        else
            Darken();
        if (InventoryHasObject("INV_LANTERN"))
        {
            await AwakeWith(SpawnPoints, "ZizuvurazLantern", "zizuvurazLantern");
            // Returns before the loop below, so with the lantern the way through the broken floor
            // stays enabled.
            return;
        }
        foreach (var unseen in SceneObjectsToDisable)
            DisableObject(unseen);
        await AwakeWith(SpawnPoints, "Zizuvuraz", "zizuvuraz");
    }

    void Darken()
    {
        EnableObject("TRG_BASEMENT_ENTRANCE");
        // Cleared at each dark visit. The trigger for the last match works only while this flag is
        // set, so a flag left from an earlier visit would let it fire too soon.
        FlagBoolSet("MATCHES_CLICKED_ONCE", false);
        EnableAllChildren("DarkForeground");
    }

    async Chain Start()
    {
        PlaySound("AMB_BASEMENT", loop: true);
        if (Once("BASEMENT_FIRST_TIME"))
        {
            CutsceneStart();
            await Delay(3);
            await Think("AIR_STREAM_THINK");
            CutsceneEnd();
        }
        RoomStartDone();
    }

    async Chain Debug()
    {
        InventoryAddItem("INV_MATCHES");
        InventoryAddItem("INV_BASEMENTKEY");
        PlaySong("AMB_MANSION_NOTE", loop: false);
    }
}
