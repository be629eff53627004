namespace Lantern;

/// <summary>What he means to use when he is there, and the item that he means to use on it.</summary>
public sealed record Errand(Usable Target, InventoryItem? Item);
