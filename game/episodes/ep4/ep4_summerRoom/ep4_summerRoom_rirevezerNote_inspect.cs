namespace Lantern.Graphs;

public sealed class ep4_summerRoom_rirevezerNote_inspect()
    : Ep4NoteGraph("NOTE_4_8", "IMPORTANT_6", "IMPORTANT_TEXT_6A", "IMPORTANT_TEXT_6B", "IMPORTANT_TEXT_6C")
{
    protected override void Done() => ReactDone();
}
