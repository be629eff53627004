namespace Lantern.Graphs;

public sealed class ep5_chapel_door_brickeduphouse()
    : Ep5DarkWayGraph("DOOR_BRICKEDUPHOUSE_CANNOT_PASS", "DOOR_BRICKEDUPHOUSE_CAN_PASS_FIRST_TIME", "ep5_corridor", "GFX_STEPS_BY_CANDLE");
