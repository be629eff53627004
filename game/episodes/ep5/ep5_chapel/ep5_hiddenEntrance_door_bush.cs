namespace Lantern.Graphs;

public sealed class ep5_hiddenEntrance_door_bush() : Ep5DarkWayGraph("CANNOT_PASS_BUSH", "CAN_PASS_BUSH", "ep5_brickeduphouse", "GFX_THORNS_BY_CANDLE");
