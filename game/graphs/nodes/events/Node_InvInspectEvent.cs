namespace Lantern.Graphs;

/// <summary>Hears the lens on the item that it sits on.</summary>
[Palette("_QEV/Inventory", "INV0 Inventory Inspect Event")]
public sealed class Node_InvInspectEvent : ObjectEventNode<InventoryItem>
{
    public event GraphEventHandler? OnInspect;

    protected override void Hook(InventoryItem source) => source.GraphInspect += Hear;

    protected override void Unhook(InventoryItem source) => source.GraphInspect -= Hear;

    void Hear() => OnInspect?.Invoke(this, EventArgs.Empty);
}
