namespace Lantern.Graphs;

public sealed class ep4_summerRoom_note_inspect() : Ep4NoteGraph("NOTE_4_2", "IMPORTANT_2", "IMPORTANT_TEXT_2")
{
    protected override void Done() => ReactDone();
}
