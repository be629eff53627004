/*
 * Sets up a TitlesGraph with "OPENING", "ep6_vezirHut" and a song fade of 1.
 */
namespace Lantern.Graphs;

public sealed class ep6_room_opening() : TitlesGraph("OPENING", "ep6_vezirHut", songFade: 1);
