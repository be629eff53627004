namespace Lantern.Graphs;

/// <summary>Tells how far the plate has come.</summary>
public sealed class ep4_darkRoom_sink_plate : DarkRoomGraph
{
    public ep4_darkRoom_sink_plate() => OnInspect(Inspect);

    async Chain Inspect()
    {
        CutsceneStart();
        await (
            FlagBoolCheck("VITRIOL_CYANIDE_COMBINATION") ? ThinkOverPlate("SINK_CYANIDE", "Stays")
            : FlagBoolCheck("VITRIOL_APPLIED") ? ThinkOverPlate("SINK_VITRIOL", "ComesAndGoes")
            : ThinkOverPlate("SINK_PLATE", "Blank")
        );
        CutsceneEnd();
        InspectDone();
    }
}
