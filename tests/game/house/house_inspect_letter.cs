namespace Lantern.Graphs;

/// <summary>Two pages, each put away with its tap.</summary>
public sealed class house_inspect_letter : Graph
{
    public house_inspect_letter() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await ShowPaperUI("LETTER_PAGE_1");
        await ShowPaperUI("LETTER_PAGE_2");
        FlagBoolSet("LETTER_READ", true);
        CutsceneEnd();
        InspectDone();
    }
}
