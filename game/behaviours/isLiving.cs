namespace Lantern;

/// <summary>Marks what is alive.</summary>
public sealed class isLiving : Behaviour;
