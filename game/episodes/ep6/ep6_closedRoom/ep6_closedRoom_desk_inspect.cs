namespace Lantern.Graphs;

/// <summary>The notes can be read again: the silhouettes hang on them.</summary>
public sealed class ep6_closedRoom_desk_inspect : Graph
{
    public ep6_closedRoom_desk_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await LeafThrough(
            "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT",
            "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_2",
            "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_3",
            "DLG_RIZADAVU_CR_LOOK_NOTE_TEXT_4"
        );
        CutsceneEnd();
        InspectDone();
    }
}
