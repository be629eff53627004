namespace Lantern.Graphs;

/// <summary>The physician's note, and what the father wrote on its back.</summary>
public sealed class ep4_office_note_inspect : Graph
{
    public ep4_office_note_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think("IMPORTANT_3");
        await ShowPaperUI("IMPORTANT_TEXT_3A", hideOnSkip: false);
        await ShowPaperUI("IMPORTANT_TEXT_3B", PaperSound.Passing);
        StatBoolSet("NOTE_4_5", true);
        CutsceneEnd();
        InspectDone();
    }
}
