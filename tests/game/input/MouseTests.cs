using System.Numerics;
using static Lantern.LogicManager;

namespace Lantern.Tests;

/// <summary>What the mouse does besides clicking on things.</summary>
public sealed class MouseTests : InputTestBase
{
    readonly MouseHand hand;

    public MouseTests()
    {
        Arrive(Device.Mouse);
        hand = new(World.Current.Frame);
    }

    /// <summary>Over nothing it stays in the hand, for the next click.</summary>
    [Theory]
    [InlineData("INV_BELL", LogicStates.InvalidSkip)]
    [InlineData("INV_LENS", LogicStates.NoInteractive)]
    [InlineData("", LogicStates.Combining)]
    public void An_item_can_be_dragged_out_of_the_bar(string target, LogicStates expected)
    {
        foreach (var item in (string[])["INV_KEY", "INV_BELL"])
            Game.Inventory.AddItemToInventory(Game.Inventory.GetItemFromCatalog(item));
        hand.Grab(SlotOf("INV_KEY"));
        Player.Rest(.1f);
        hand.Slide(target == "" ? new(Screen.Width / 2, Screen.Height * .9f) : SlotOf(target));
        Player.Rest(.1f);
        hand.LetGo();
        Assert.Equal(expected, Game.Logic.CurrentState);
    }

    /// <summary>A click would try the one on the other.</summary>
    [Fact]
    public void An_item_that_is_dragged_takes_the_place_of_the_one_in_his_hand()
    {
        foreach (var item in (string[])["INV_KEY", "INV_BELL"])
            Game.Inventory.AddItemToInventory(Game.Inventory.GetItemFromCatalog(item));
        hand.Tap(SlotOf("INV_KEY"));
        Player.Rest(.1f);
        Assert.Equal("INV_KEY", Game.Logic.CurrentInventoryItemCombining?.ItemName);

        hand.Grab(SlotOf("INV_BELL"));
        Player.Rest(.1f);
        hand.Slide(new(Screen.Width / 2, Screen.Height * .9f));
        Player.Rest(.1f);
        hand.LetGo();
        Assert.Equal("INV_BELL", Game.Logic.CurrentInventoryItemCombining?.ItemName);
    }

    /// <summary>Through the whole hall, though the view shows little more than half of it.</summary>
    [Theory]
    [InlineData(.99f, 15, 25)]
    [InlineData(.8f, 5, 6)]
    public void Whoever_clicks_at_the_edge_of_the_view_is_taken_to_the_end_of_the_room(float across, float from, float to)
    {
        hand.Tap(new(Screen.Width * across, Screen.Height * .3f));
        Player.Rest(15);
        Assert.InRange(Game.Logic.PlayerCharacter!.Object.Position.X, from, to);
    }

    static Vector2 SlotOf(string item) =>
        Frames
            .InventoryFrame.Items.Select(slot => slot.Object.GetBelow<Button>()!.Get<Rectangle>()!.OnScreen)
            .ElementAt(Game.Inventory.ItemsInInvetory.OfType<InventoryManager.ItemInInventory>().Select(slot => slot.item.ItemName).ToList().IndexOf(item));
}
