namespace Lantern.Graphs;

public sealed class ep4_hall_grandfatherClock_inspect() : LookCloser("ep4_grandfatherClock");
