namespace Lantern.Graphs;

public sealed class ep4_darkRoom_note_inspect() : Ep4NoteGraph("NOTE_4_4", "IMPORTANT_9", "IMPORTANT_TEXT_9A", "IMPORTANT_TEXT_9B", "IMPORTANT_TEXT_9C")
{
    protected override void Done()
    {
        FlagBoolSet("RECIPE_READ", true);
        base.Done();
    }
}
