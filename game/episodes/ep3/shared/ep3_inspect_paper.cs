namespace Lantern.Graphs;

/// <summary>Something written, which he reads where it hangs.</summary>
public sealed class ep3_inspect_paper : Graph
{
    [Names(Named.Paper, Needed = true)]
    public string Paper = "";

    public ep3_inspect_paper() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await ShowPaperUI(Paper);
        CutsceneEnd();
        InspectDone();
    }
}
