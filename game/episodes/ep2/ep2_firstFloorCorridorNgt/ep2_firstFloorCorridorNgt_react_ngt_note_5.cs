/*
 * Links page NOTE5 with NOTE_2_10 through the shared NightmareNote behaviour.
 */
namespace Lantern.Graphs;

public sealed class ep2_firstFloorCorridorNgt_react_ngt_note_5() : NightmareNote("NOTE5", "NOTE_2_10");
