/*
 * Passes TitlesGraph the "OPENING" key, the pendulum room's name and a song fade.
 */
namespace Lantern.Graphs;

public sealed class ep7_room_opening() : TitlesGraph("OPENING", "ep7_pendulum", songFade: 1);
