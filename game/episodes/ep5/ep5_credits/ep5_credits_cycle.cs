namespace Lantern.Graphs;

public sealed class ep5_credits_cycle() : ThirteenSlideCycle(delay: 0);
