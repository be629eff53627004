namespace Lantern.Graphs;

/// <summary>A pupil's note to one of the sisters, never handed in.</summary>
public sealed class ep2_classroom_kid_desk_note_inspect : Graph
{
    public ep2_classroom_kid_desk_note_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await LeafThrough("KID_SISTER_NOTE_1", "KID_SISTER_NOTE_2");
        StatBoolSet("NOTE_2_2", true);
        CutsceneEnd();
        InspectDone();
    }
}
