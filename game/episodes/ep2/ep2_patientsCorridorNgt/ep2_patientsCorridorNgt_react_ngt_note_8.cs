namespace Lantern.Graphs;

public sealed class ep2_patientsCorridorNgt_react_ngt_note_8() : NightmareNote("NOTE8", "NOTE_2_13");
