namespace Lantern;

/// <summary>What somebody says to nobody.</summary>
public sealed class FrameMonologue : SpokenFrame;
