/*
 * Raises OnClick whenever the hooked InventoryItem raises GraphClick; Hook and Unhook must name
 * the same handler, or the subscription would stay.
 */
namespace Lantern.Graphs;

[Palette("_QEV/Inventory", "INV0 Inventory Click Event")]
public sealed class Node_InvClickEvent : ObjectEventNode<InventoryItem>
{
    public event GraphEventHandler? OnClick;

    protected override void Hook(InventoryItem source) => source.GraphClick += Hear;

    protected override void Unhook(InventoryItem source) => source.GraphClick -= Hear;

    void Hear() => OnClick?.Invoke(this, EventArgs.Empty);
}
