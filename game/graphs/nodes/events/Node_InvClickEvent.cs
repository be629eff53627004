namespace Lantern.Graphs;

public sealed class Node_InvClickEvent : ObjectEventNode<InventoryItem>
{
    public event GraphEventHandler? OnClick;

    protected override void Hook(InventoryItem source) => source.GraphClick += Hear;

    protected override void Unhook(InventoryItem source) => source.GraphClick -= Hear;

    void Hear() => OnClick?.Invoke(this, EventArgs.Empty);
}
