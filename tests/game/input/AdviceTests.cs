namespace Lantern.Tests;

/// <summary>What is told once, when it first helps.</summary>
public sealed class AdviceTests : InputTestBase
{
    static string Told => World.Current.Find<FrameCC>()! is { IsShown: true } captions ? captions.Text.Text : "";

    static string Text(string term) => Game.Locazalization.Localize(term);

    [Fact]
    public void Who_walks_to_a_shut_door_is_told_of_the_short_way()
    {
        Arrive(Device.Mouse);
        List<string> told = [];
        for (var time = 0; time < 2; time++)
        {
            Player.SetOutFor("DOOR_HALL_PANTRY");
            Player.Rest(.8f);
            told.Add(Told);
            Player.Rest(8);
            Game.Logic.CloseDoor("DOOR_HALL_PANTRY");
        }
        Assert.Equal([Text("HINT_DOOR"), ""], told);
    }

    [Fact]
    public void Who_is_sent_on_at_the_edge_of_the_view_is_told_of_the_short_way()
    {
        Arrive(Device.Mouse);
        new MouseHand(World.Current.Frame).Tap(new(Screen.Width * .99f, Screen.Height * .3f));
        Player.Rest(.8f);
        Assert.Equal(Text("HINT_DOOR"), Told);
    }

    [Fact]
    public void Who_presses_a_door_twice_needs_not_be_told()
    {
        Arrive(Device.Mouse);
        Player.SetOutFor("DOOR_HALL_PANTRY");
        Player.SetOutFor("DOOR_HALL_PANTRY");
        Player.Rest(.8f);
        Assert.Equal("", Told);
    }

    [Fact]
    public void A_finger_is_told_to_drag_once_the_first_find_is_seen_in_the_bar()
    {
        Arrive(Device.Touch);
        Player.Rest(1);
        Assert.Equal("", Told);
        Game.GameUI.InventorySetState(UIManager.InventoryStates.Hidden);
        Game.Inventory.AddItemToInventory(Game.Inventory.GetItemFromCatalog("INV_KEY"));
        Player.Rest(.2f);
        Assert.Equal("", Told);
        Game.GameUI.InventorySetState(UIManager.InventoryStates.Inventory);
        Player.Rest(.2f);
        Assert.Equal(Text("HINT_DRAG"), Told);
    }

    [Fact]
    public void Who_takes_up_the_lens_is_told_what_it_is_for()
    {
        Arrive(Device.Mouse);
        Game.Logic.StartCombine("INV_LENS");
        Player.Rest(.2f);
        Assert.Equal(Text("HINT_LENS"), Told);
        Game.Logic.EndCombine();
        Player.Rest(9);
        Assert.Equal("", Told);
        Player.SetOutWith("INV_LENS", "ACT_PORTER");
        Player.Rest(.2f);
        Assert.Equal(Text("HINT_LENS"), Told);
    }
}
