/*
 * Gives CrowAtWindow the second window's caw and the crow to show.
 */
namespace Lantern.Graphs;

public sealed class ep2_monsignorCorridor_trigger_window2() : CrowAtWindow("FX_ROOM_MONSIGNORCRD_CROW2", "window2");
