namespace Lantern.Graphs;

/// <summary>What Mother Elizabeth has been writing all this time.</summary>
public sealed class ep2_hall_elisabeth_note_react : Graph
{
    public ep2_hall_elisabeth_note_react() => OnReact(Read);

    async Chain Read()
    {
        CutsceneStart();
        await ShowPaperUI("DECO_DEADLIST_PAGE1", PaperSound.Take, hideOnSkip: false);
        await ShowPaperUI("DECO_DEADLIST_PAGE2", PaperSound.Passing, hideOnSkip: false);
        await ShowPaperUI("DECO_DEADLIST_PAGE3", PaperSound.Passing);
        StatBoolSet("NOTE_2_4", true);
        CutsceneEnd();
        ReactDone();
    }
}
