namespace Lantern.Graphs;

/// <summary>Has no socket: what does not fit a target is listed by its <see cref="CombinableObject"/>.</summary>
public sealed class ActGetWrongCombinationList;
