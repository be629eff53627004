namespace Lantern.Graphs;

/// <summary>The cook's note, and the first time a thought about it.</summary>
public sealed class ep4_kitchen_note_inspect : Graph
{
    public ep4_kitchen_note_inspect() => OnInspect(Read);

    async Chain Read()
    {
        CutsceneStart();
        await Think("KITCHEN_NOTE1");
        await LeafThrough("KITCHEN_NOTE_TEXT1", "KITCHEN_NOTE_TEXT2");
        StatBoolSet("NOTE_4_1", true);
        if (Once("note_first_time"))
            await Think("KITCHEN_NOTE2");
        CutsceneEnd();
        InspectDone();
    }
}
