namespace Lantern.Graphs;

public sealed class ep4_laboratory_note_inspect() : Ep4NoteGraph("NOTE_4_6", "LABORATORY_NOTE", "LABORATORY_NOTE_TEXT");
