namespace Lantern.Graphs;

public sealed class ep1_office_inspect_hand_written_notes()
    : OfficeNotes("HAND_WRITTEN_NOTE", "HAND_WRITTEN_NOTE_PAGE_1", "HAND_WRITTEN_NOTE_PAGE_2", "NOTE_1_7");
