namespace Lantern.Graphs;

public sealed class ep4_tower_note_inspect() : Ep4NoteGraph("NOTE_4_9", "TOWER_NOTE", "TOWER_NOTE_TEXT", "TOWER_NOTE_TEXT2");
