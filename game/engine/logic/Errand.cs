using System.Numerics;

namespace Lantern;

/// <summary>What he means to use when he is there, and the item that he means to use on it; or only a place.</summary>
public sealed record Errand(Usable? Target, InventoryItem? Item = null, Vector3 Place = default);
