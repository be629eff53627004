namespace Lantern.Graphs;

/// <summary>A ship's log, which gives the course for the globe.</summary>
public sealed class ep6_library_library2_inspect : Graph
{
    public bool DoLookAt;

    public ep6_library_library2_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        if (DoLookAt)
            LookAtObject(Self);
        await Think("LIBRARY2_INSPECT");
        await Think("LIBRARY2_INSPECT_2");
        await ShowPaperUI("LIBRARY_CLUE", hideOnSkip: false);
        await ShowPaperUI("LIBRARY_CLUE_2", PaperSound.Passing, hideOnSkip: false);
        await ShowPaperUI("LIBRARY_CLUE_3", PaperSound.Passing);
        FlagBoolSet("LIBRARY_BOOK_INSPECTED", true);
        CutsceneEnd();
        InspectDone();
    }
}
