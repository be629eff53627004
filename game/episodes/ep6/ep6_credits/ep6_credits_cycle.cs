namespace Lantern.Graphs;

public sealed class ep6_credits_cycle() : ThirteenSlideCycle(delay: 6);
