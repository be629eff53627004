namespace Lantern.Graphs;

public sealed class ep2_studentsBedroomNgt_react_ngt_note_2() : NightmareNote("NOTE2", "NOTE_2_7");
