namespace Lantern.Graphs;

public sealed class ep1_office_inspect_torn_notes() : OfficeNotes("TORN_NOTE", "TORN_NOTE_PAGE_1", "TORN_NOTE_PAGE_2", "NOTE_1_8");
