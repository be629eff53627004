namespace Lantern.Graphs;

public sealed class ep2_patientsCorridorNgt_react_ngt_note_9() : NightmareNote("NOTE9", "NOTE_2_14");
