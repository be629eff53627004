namespace Lantern;

/// <summary>An item that is something else for a while.</summary>
public abstract class TimedItemState : Behaviour
{
    protected InventoryItem Item { get; private set; } = null!;
    protected bool IsOn { get; private set; }
    protected float TimeLeft { get; private set; }

    protected abstract string EndEvent { get; }

    protected void Begin(float seconds)
    {
        (IsOn, TimeLeft) = (true, seconds);
        Dress();
    }

    /// <summary>Gives the item the pictures and cursors that it has now.</summary>
    protected abstract void Dress();

    protected override void OnCreate() => Item = Get<InventoryItem>()!;

    protected override void Update()
    {
        if (!IsOn || (TimeLeft -= World.Current.Step) >= 0)
            return;
        (IsOn, TimeLeft) = (false, 0);
        Dress();
        if (GameManager.Instance.Inventory.GetItemFromInventory(Item.ItemName) != null)
            GameManager.Instance.Logic.QueueBroadcastEvent(EndEvent);
    }
}
