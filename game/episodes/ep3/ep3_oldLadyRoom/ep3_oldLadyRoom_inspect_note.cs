namespace Lantern.Graphs;

/// <summary>He reads her diary. The inspection is never reported done, so it can be read again.</summary>
public sealed class ep3_oldLadyRoom_inspect_note : Graph
{
    public ep3_oldLadyRoom_inspect_note() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await LeafThrough("OLDLADY_DIARY_PAGE1", "OLDLADY_DIARY_PAGE2", "OLDLADY_DIARY_PAGE3", "OLDLADY_DIARY_PAGE4");
        StatBoolSet("NOTE_3_1", true);
        CutsceneEnd();
        ReactDone();
    }
}
