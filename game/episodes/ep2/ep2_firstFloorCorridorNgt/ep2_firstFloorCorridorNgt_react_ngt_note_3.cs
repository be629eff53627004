/*
 * Links page NOTE3 with NOTE_2_8 through the shared NightmareNote behaviour.
 */
namespace Lantern.Graphs;

public sealed class ep2_firstFloorCorridorNgt_react_ngt_note_3() : NightmareNote("NOTE3", "NOTE_2_8");
