namespace Lantern.Graphs;

public sealed class ep2_patientsCorridorNgt_react_ngt_note_10() : NightmareNote("NOTE10", "NOTE_2_15");
