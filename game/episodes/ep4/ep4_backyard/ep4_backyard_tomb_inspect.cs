namespace Lantern.Graphs;

/// <summary>The stone brings back a night that is not his.</summary>
public sealed class ep4_backyard_tomb_inspect : FlashbackGraph
{
    public ep4_backyard_tomb_inspect() => OnInspect(Remember);

    async Chain Remember()
    {
        CutsceneStart();
        await FlashInto("flashback-1");
        await DwellOn("flashback-1");
        await FadeIn(Flash);
        await Think("TOMB_DESC");
        FadeColor(Color.Black);
        CutsceneEnd();
        InspectDone();
    }
}
