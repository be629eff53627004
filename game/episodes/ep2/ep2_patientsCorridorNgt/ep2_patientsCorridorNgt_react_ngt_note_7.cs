namespace Lantern.Graphs;

public sealed class ep2_patientsCorridorNgt_react_ngt_note_7() : NightmareNote("NOTE7", "NOTE_2_12");
