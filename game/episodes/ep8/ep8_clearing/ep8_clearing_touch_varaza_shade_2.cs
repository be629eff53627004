namespace Lantern.Graphs;

[Unplaced("It would bring the memory without joining the clearing to the scene dock.", Room = typeof(Rooms.ep8_clearing))]
public sealed class ep8_clearing_touch_varaza_shade_2() : VarazaShadeGraph("VARAZA_SHADE_2_DONE", "ep8_f3Awakening");
