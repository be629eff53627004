namespace Lantern.Graphs;

/// <summary>The plate leaves its envelope by red light only.</summary>
public sealed class ep4_combo_blackenvelope_sink_darkRoom : DarkRoomGraph
{
    public ep4_combo_blackenvelope_sink_darkRoom() => OnCombine("CMB_SINK", Try);

    async Chain Try()
    {
        if (IsRed)
            await LayIn();
        else
            await ThinkInCutscene("BLACKENVELOPE_NOREDLIGHT");
        ReactDone();
    }

    async Chain LayIn()
    {
        CutsceneStart();
        await ReachOut();
        EnableObject("scn_sink_plate");
        DisableObject("INT_SINK");
        EnableObject("INT_SINK_PLATE");
        InventoryRemoveItem("INV_BLACKENVELOPE");
        await DrawBack();
        await Delay(0.15f);
        CutsceneEnd();
        FlagBoolSet("BLACKENVELOPE_IN_SINK", true);
    }
}
