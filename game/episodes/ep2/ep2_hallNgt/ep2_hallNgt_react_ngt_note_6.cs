namespace Lantern.Graphs;

public sealed class ep2_hallNgt_react_ngt_note_6() : NightmareNote("NOTE6", "NOTE_2_11");
