/*
 * Sets up the cliff from story flags and plays its entry scenes. Arrange picks the state of
 * BACKGROUND_TOMBENTRANCE and swaps the plain rock's hotspots for those of the lit spot. Start
 * awaits the thought and the burning scene, where they are due, before it reports RoomStartDone.
 */
namespace Lantern.Graphs;

/// <summary>The rock shows its face only in the lighthouse's beam, and opens when that has been paid.</summary>
public sealed class ep7_room_tombEntrance : Season2RoomGraph
{
    protected override void Arrange()
    {
        // This stands first, so that the state set below replaces it when both conditions hold.
        if (FlagBoolCheck("SPOTLIGHT_ON") && !FlagBoolCheck("MACHINERY_FIXED"))
            _ = SetState("BACKGROUND_TOMBENTRANCE", "lighthouse_on_norot");
        if (!FlagFirstTime("LIGHTHOUSE_WORKING", true, "_TOMBENTRANCE"))
            return;
        _ = SetState("BACKGROUND_TOMBENTRANCE", "passage_not_discovered");
        DisableObjects("INT_TOMB_ROCK", "CMB_TOMB_ROCK");
        EnableObjects("INT_TOMB_SPOTLIGHT", "CMB_TOMB_SPOTLIGHT");
    }

    protected override async Chain Start()
    {
        PlaySound("AMB_SOFT_WIND_CALM", loop: true);
        // Once is asked first, so the first visit uses it up even when the lighthouse already
        // works and no thought comes.
        if (Once("1ST_TIME_GATEHILL") && !FlagBoolCheck("LIGHTHOUSE_WORKING"))
            await ThinkAfter(2, "GATEHILL_FIRSTTIME_THINK");
        // Here the flag is asked first, so visits before the discovery do not use up the scene.
        if (FlagBoolCheck("RUINEDCHAPEL_DISCOVERED") && Once("RUINEDCHAPEL_DISCOVERED_CTS"))
            await SeeItOpen();
        RoomStartDone();
    }

    protected override Chain Exit() => ExitStopping(0.5f, "AMB_SOFT_WIND_CALM");

    protected override async Chain Debug()
    {
        FlagBoolSet("SPOTLIGHT_ON", true);
        FlagBoolSet("LIGHTHOUSE_WORKING", true);
        InventoryAddItem("INV_COIN");
    }

    async Chain SeeItOpen()
    {
        CharacterLookAtDirection("", UpLeft);
        CutsceneStart();
        await Delay(0.5f);
        await Think("DOOR_CHAPEL_OPENED");
        // Not awaited: the sound on the next step decides how long he watches.
        _ = SetAnimatorState("GFX_UNDERSTUDY", "CatchesFire");
        await PlaySoundToEnd("SFX_WICKERMAN_GATEHILL");
        CharacterLookAtDirection("", UpRight);
        await Think("WICKERMAN_GATEHILL");
        CutsceneEnd();
    }
}
