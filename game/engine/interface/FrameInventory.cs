using static Lantern.GameManager;

namespace Lantern;

/// <summary>The bar at the foot of the screen: what the player carries, or what he thinks.</summary>
public sealed partial class FrameInventory : UIFrame
{
    const int Slots = 9;

    readonly Image[] inventoryImages = new Image[Slots];
    readonly Label[] inventoryLabels = new Label[Slots];
    readonly InventoryItem?[] inventoryItems = new InventoryItem?[Slots];
    readonly Button[] inventoryButtons = new Button[Slots];
    int currentInventoryIdx;
    bool labelsOnMouseOver = true;
    int? slotUnderPointer;

    /// <summary>Its rectangle is the place of the bar.</summary>
    public CanvasGroup BgGroup { get; set; } = null!;
    public CanvasGroup ItemGroup { get; set; } = null!;

    /// <summary>Each holds a button with a "text" and an "image".</summary>
    public CanvasGroup[] Items { get; set; } = [];

    public bool InventoryVisible => Group.Interactable;

    static LocaleManager Locale => Instance.Locazalization;

    Rectangle bgXform => BgGroup.Get<Rectangle>()!;

    public void Show(bool show) => Group.Show(show);

    public void ShowInventory(bool show)
    {
        if (show && !ItemGroup.Interactable)
            sinceShown = 0;
        ItemGroup.Show(show);
    }

    public void EnableFlagsOnMouseOver(bool value) => labelsOnMouseOver = value;

    public void ResetInventory()
    {
        for (var i = 0; i < Slots; i++)
            Put(i, null);
        currentInventoryIdx = 0;
    }

    public void AddInventoryItem(InventoryItem item)
    {
        if (currentInventoryIdx >= Slots)
        {
            Log.Error("No more items allowed in the inventory!");
            return;
        }
        Put(currentInventoryIdx++, item);
    }

    /// <summary>Those behind it move up.</summary>
    public void RemoveInventoryItem(int index)
    {
        for (var i = index; i < Slots - 1; i++)
            Put(i, inventoryItems[i + 1]);
        Put(Slots - 1, null);
        currentInventoryIdx--;
    }

    /// <param name="x">Of the screen, from its lower left.</param>
    public bool IsClickInInventoryArea(float x, float y) => bgXform.Contains(new(x, y));

    public int GetInventoryHeight() => (int)bgXform.Size.Y;

    public void InventoryButtonMouseEnter(Button button) => PointAt(SlotOf(button));

    public void InventoryButtonMouseExit(Button button)
    {
        var slot = SlotOf(button);
        inventoryLabels[slot].Alpha = 0;
        if (slotUnderPointer != slot)
            return;
        slotUnderPointer = null;
        Instance.GameUI.SetCurrentInventoryItemSelected(null);
    }

    public void InventoryButtonClick(Button button)
    {
        if (inventoryItems[SlotOf(button)] is { } item)
            Instance.Logic.ProcessInventoryClick(item);
    }

    protected override void OnCreate()
    {
        ShowInventory(false);
        DropThinkPhrase();
        findInventoryControls();
        ResetInventory();
        Locale.OnLanguageChange += onLanguageChange;
    }

    void findInventoryControls()
    {
        for (var i = 0; i < Slots; i++)
        {
            var button = Items[i].Object.Children[0];
            inventoryButtons[i] = button.Get<Button>()!;
            inventoryLabels[i] = button.Child("text")!.Get<Label>()!;
            inventoryImages[i] = button.Child("image")!.Get<Image>()!;
        }
    }

    /// <summary>0 for a button that is none of them.</summary>
    int SlotOf(Button button) => Math.Max(0, Array.IndexOf(inventoryButtons, button));

    void Put(int slot, InventoryItem? item)
    {
        if (toldSlot == slot)
            StopTelling();
        if (inventoryItems[slot] is { } before)
            before.OnIndexChanged -= item_OnIndexChanged;
        inventoryItems[slot] = item;
        Items[slot].Alpha = item == null ? 0 : 1;
        Items[slot].Interactable = item != null;
        inventoryImages[slot].Sprite = item?.CurrentInventoryTexture;
        inventoryLabels[slot].Text = item == null ? "" : Locale.Localize(item.Description);
        inventoryLabels[slot].Alpha = 0;
        if (item != null)
            item.OnIndexChanged += item_OnIndexChanged;
        if (slotUnderPointer == slot)
            PointAt(slot);
    }

    /// <summary>The pointer has come to the slot, or another item has come under the pointer.</summary>
    void PointAt(int slot)
    {
        slotUnderPointer = slot;
        if (labelsOnMouseOver)
            inventoryLabels[slot].Alpha = 1;
        Instance.GameUI.SetCurrentInventoryItemSelected(inventoryItems[slot]);
    }

    void item_OnIndexChanged(object? sender)
    {
        var slot = Array.IndexOf(inventoryItems, sender as InventoryItem);
        if (slot >= 0 && inventoryItems[slot] is { } item)
            inventoryImages[slot].Sprite = item.CurrentInventoryTexture;
    }

    void onLanguageChange()
    {
        for (var i = 0; i < Slots; i++)
        {
            if (inventoryItems[i] is { } item)
                inventoryLabels[i].Text = Locale.Localize(item.Description);
        }
    }
}
