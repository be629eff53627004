/*
 * Gives CrowAtWindow the first window's caw and the crow to show.
 */
namespace Lantern.Graphs;

public sealed class ep2_monsignorCorridor_trigger_window1() : CrowAtWindow("FX_ROOM_MONSIGNORCRD_CROW1", "window1");
