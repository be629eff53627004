using static Lantern.GameManager;

namespace Lantern;

// A finger hides the name under it, and takes it along when it lifts.
public sealed partial class FrameInventory
{
    const float NameSeconds = 3;

    /// <summary>After a thought has made way for the items, a thumb may still tap it away.</summary>
    const float AfterThoughtSeconds = .8f;

    int? toldSlot;
    float toldTimeLeft;
    float sinceShown;

    /// <summary>An item that was only tapped stays named for a while, and says what it waits for.</summary>
    public void TellName(Button button)
    {
        var slot = SlotOf(button);
        // a tap that reads on is not meant for what lies under the paper
        if (inventoryItems[slot] is not { } item || !ComesInHand(item) || sinceShown < AfterThoughtSeconds || GameManager.Instance.Logic.IsReading)
            return;
        StopTelling();
        (toldSlot, toldTimeLeft) = (slot, NameSeconds);
        inventoryLabels[slot].Text = $"{Locale.Localize(item.Description)}: {Locale.Localize("HINT_DRAG_ITEM")}";
    }

    /// <summary>By itself, or because the script that answers the tap has just taken it up.</summary>
    static bool ComesInHand(InventoryItem item) => item.AutoStartCombine || GameManager.Instance.Logic.CurrentInventoryItemCombining == item;

    void UpdateNames()
    {
        sinceShown += World.Current.Step;
        if (toldSlot is not { } slot)
            return;
        toldTimeLeft -= World.Current.Step;
        inventoryLabels[slot].Alpha = MathF.Min(1, toldTimeLeft * 3);
        if (toldTimeLeft <= 0 || slotUnderPointer is { } other && other != slot)
            StopTelling();
    }

    void StopTelling()
    {
        if (toldSlot is not { } slot)
            return;
        toldSlot = null;
        inventoryLabels[slot].Alpha = 0;
        inventoryLabels[slot].Text = Locale.Localize(inventoryItems[slot]?.Description ?? "");
    }
}
