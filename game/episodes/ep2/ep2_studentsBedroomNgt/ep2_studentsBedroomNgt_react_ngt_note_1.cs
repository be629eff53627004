namespace Lantern.Graphs;

public sealed class ep2_studentsBedroomNgt_react_ngt_note_1() : NightmareNote("NOTE1", "NOTE_2_6");
