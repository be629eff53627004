using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

// The inventory bar, pictures, and what pauses the game.
public sealed partial class UIManager
{
    public enum InventoryStates
    {
        Hidden,
        Inventory,
        Think,
    }

    public event GameManagerEvent? FullImageFadeInDone;
    public event GameManagerEvent? FullImageFadeOutDone;

    public InventoryStates State { get; private set; }

    /// <summary>The item of the bar that the pointer is over.</summary>
    public InventoryItem? CurrentIventoryItemSelected { get; private set; }

    /// <summary>Texts under the pointer; the item itself is known without them.</summary>
    public void InventoryEnableLabelsOnMouseOver(bool value) => gameUI?.InventoryFrame.EnableFlagsOnMouseOver(value);

    /// <summary>The game has been paused, or goes on, since a moment: one press must not do both.</summary>
    public bool PauseRecentlyShowedUp => Root.PauseFrame.RecentlyPaused;

    public void SetCurrentInventoryItemSelected(InventoryItem? item) => CurrentIventoryItemSelected = item;

    public void InventorySetState(InventoryStates state)
    {
        var bar = Root.InventoryFrame;
        switch (state)
        {
            case InventoryStates.Think:
                bar.Show(true);
                bar.ShowInventory(false);
                bar.ShowThink();
                break;
            case InventoryStates.Inventory:
                bar.Show(true);
                bar.ShowInventory(true);
                bar.HideThinkUI();
                break;
            case InventoryStates.Hidden:
                bar.Show(false);
                break;
        }
        State = state;
        if (state == InventoryStates.Inventory && GameManager.Instance.CurrentRoom.OrNull() is { HasInventory: false })
            InventorySetState(InventoryStates.Hidden);
    }

    public void SetUIDefaultStateAtRoomStart() => InventorySetState(InventoryStates.Inventory);

    public void AddInventoryItemToUI(InventoryItem item) => gameUI?.InventoryFrame.AddInventoryItem(item);

    public void RemoveInventoryItemFromUI(int slot) => gameUI?.InventoryFrame.RemoveInventoryItem(slot);

    public void EmptyInventory() => gameUI?.InventoryFrame.ResetInventory();

    /// <param name="point">Of the screen, from its lower left.</param>
    public bool IsClickInInventoryArea(Vector3 point) => Root.InventoryFrame.InventoryVisible && Root.InventoryFrame.IsClickInInventoryArea(point.X, point.Y);

    public int GetInventoryHeight() => Root.InventoryFrame.InventoryVisible ? Root.InventoryFrame.GetInventoryHeight() : 0;

    public void FullImageShow(Sprite? sprite) => Root.FullImageFrame.FullImageShow(sprite);

    /// <param name="pivot">The point of the picture that lies in the middle, in fractions of its size.</param>
    public void FullImageShow(Sprite? sprite, Vector2 pivot) => Root.FullImageFrame.FullImageShow(sprite, pivot);

    /// <summary>Another one in the place of that which is shown.</summary>
    public void FullImageChange(Sprite? sprite) => Root.FullImageFrame.FullImage.Sprite = sprite;

    public void FullImageHide() => Root.FullImageFrame.FullImageHide();

    public void DropFullImage()
    {
        if (Root.FullImageFrame.Visible)
            FullImageHide();
    }

    public void ShowPause() => Root.ShowPause();

    public void HidePause() => Root.HidePause();

    /// <summary>What lay over the pause menu has gone.</summary>
    public void FocusPause() => Root.PauseFrame.FocusPauseFrame();

    /// <summary>With all that lies over them.</summary>
    public void CloseOptions() => Root.OptionsFrame.CloseAll();

    /// <param name="onOptionsHidden">Called once, when they are closed.</param>
    public void ShowOptions(GameManagerEvent? onOptionsHidden) => Root.OptionsFrame.Show(onOptionsHidden);

    public void ShowPupUp(
        string Message,
        string LeftButton,
        string RightButton,
        string MiddleButton,
        GameManagerEvent? OnLeftButton,
        GameManagerEvent? OnMiddleButton,
        GameManagerEvent? OnRightButton
    ) => Root.PopupFrame.Show(Message, LeftButton, RightButton, MiddleButton, OnLeftButton, OnMiddleButton, OnRightButton);
}
