/*
 * Gives CrowAtWindow the third window's caw and the crow to show.
 */
namespace Lantern.Graphs;

public sealed class ep2_monsignorCorridor_trigger_window3() : CrowAtWindow("FX_ROOM_MONSIGNORCRD_CROW3", "window3");
