namespace Lantern.Graphs;

/// <summary>What Mother Elizabeth has been writing all this time.</summary>
public sealed class ep2_hall_elisabeth_note_react : Graph
{
    public ep2_hall_elisabeth_note_react() => OnReact(Read);

    async Chain Read()
    {
        CutsceneStart();
        await LeafThrough("DECO_DEADLIST_PAGE1", "DECO_DEADLIST_PAGE2", "DECO_DEADLIST_PAGE3");
        StatBoolSet("NOTE_2_4", true);
        CutsceneEnd();
        ReactDone();
    }
}
