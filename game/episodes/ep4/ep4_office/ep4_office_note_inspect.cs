namespace Lantern.Graphs;

/// <summary>The physician's note, and what the father wrote on its back.</summary>
public sealed class ep4_office_note_inspect() : Ep4NoteGraph("NOTE_4_5", "IMPORTANT_3", "IMPORTANT_TEXT_3A", "IMPORTANT_TEXT_3B");
