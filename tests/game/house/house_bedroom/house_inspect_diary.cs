namespace Lantern.Graphs;

/// <summary>He reads, and then it is dark for as long as he remembers.</summary>
public sealed class house_inspect_diary : Graph
{
    public house_inspect_diary() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await ShowPaperTaleUI("DIARY_PAGE");
        await FadeOut(.5f);
        await ShowMonologue("DIARY_MEMORY");
        await FadeIn(.5f);
        FlagBoolSet("DIARY_READ", true);
        CutsceneEnd();
        InspectDone();
    }
}
