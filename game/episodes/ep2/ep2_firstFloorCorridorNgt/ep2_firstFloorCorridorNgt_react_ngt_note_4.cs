/*
 * Links page NOTE4 with NOTE_2_9 through the shared NightmareNote behaviour.
 */
namespace Lantern.Graphs;

public sealed class ep2_firstFloorCorridorNgt_react_ngt_note_4() : NightmareNote("NOTE4", "NOTE_2_9");
