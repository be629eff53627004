namespace Lantern.Graphs;

public sealed class ep4_summerRoom_clock_hand_react() : PickUpFromFloor("INV_CLOCKWISE", "clock-hand", "clock-hand", "INT_CLOCK_HAND");
