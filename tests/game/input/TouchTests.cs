/*
 * Plays the game with simulated fingers and checks what comes of it in the logic state, the
 * inventory labels, the hint and the place of the player character. The constructor arrives with a
 * touch device before each case. Gestures go either through FingerHand, which is given
 * World.Current.Frame to move time on, or straight into Devices.Touches as Begin, Move and End
 * under a finger's number. The rests between those steps matter as much as the places, since the
 * cases differ in how long a finger stays.
 */
using System.Numerics;
using static Lantern.LogicManager;

namespace Lantern.Tests;

/// <summary>What fingers do besides tapping.</summary>
public sealed class TouchTests : InputTestBase
{
    public TouchTests() => Arrive(Device.Touch);

    static Button Lens => Frames.InventoryFrame.Items[0].Object.GetBelow<Button>()!;

    /// <summary>The finger is on it, or the lens that is seen above the finger.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(.16f)]
    public void The_lens_is_dragged_onto_what_is_to_be_looked_at(float below)
    {
        // Screen places count upwards from the bottom, so .16 puts the finger about 173 pixels
        // below the clock on a screen 1080 high, and the clock must still be found.
        new FingerHand(World.Current.Frame).Use(Lens, PlaceOf("INT_CLOCK") - new Vector2(0, below * Screen.Height));
        Player.Rest(6);
        Assert.Equal(LogicStates.ThinkSkip, Game.Logic.CurrentState);
    }

    /// <summary>However soon the finger is over its neighbour.</summary>
    [Fact]
    public void A_swipe_takes_the_item_on_which_it_began()
    {
        foreach (var item in (string[])["INV_KEY", "INV_BELL"])
            Game.Inventory.AddItemToInventory(Game.Inventory.GetItemFromCatalog(item));
        // The lens holds slot 0, so the key and the bell lie in slots 1 and 2, in the order in
        // which they were added.
        var (key, bell) = (OnScreen(1), OnScreen(2));
        Devices.Touches.Begin(1, key.X, key.Y);
        World.Current.Frame();
        // A single frame after the touch the finger is already over the bell, yet the key must be
        // the one taken up.
        Devices.Touches.Move(1, bell.X, bell.Y);
        World.Current.Run(.1f);
        Assert.Equal("INV_KEY", Game.Logic.CurrentInventoryItemCombining?.ItemName);

        static Vector2 OnScreen(int slot) => Frames.InventoryFrame.Items[slot].Object.GetBelow<Button>()!.Get<Rectangle>()!.OnScreen;
    }

    /// <summary>For a while, though no finger is on it any more.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_item_that_is_tapped_says_its_name(bool isTakenUpByItsScript)
    {
        var key = Game.Inventory.GetItemFromCatalog("INV_KEY")!;
        // Here the item does not start combining by itself; its own click does it. Both must lead
        // to the same label.
        if (isTakenUpByItsScript)
            (key.AutoStartCombine, key.GraphClick) = (false, () => Game.Logic.StartCombine("INV_KEY"));
        Game.Inventory.AddItemToInventory(key);
        var slot = Frames.InventoryFrame.Items[1].Object;
        new FingerHand(World.Current.Frame).Press(slot.GetBelow<Button>()!);
        Player.Rest(1);
        // The name is fully seen after one second and gone after four, counted from the press.
        Assert.Equal(1, slot.GetBelow<Label>()!.Alpha);
        Player.Rest(3);
        Assert.Equal(0, slot.GetBelow<Label>()!.Alpha);
    }

    [Fact]
    public void A_thumb_that_reads_on_asks_for_no_name()
    {
        Game.Inventory.AddItemToInventory(Game.Inventory.GetItemFromCatalog("INV_KEY"));
        var slot = Frames.InventoryFrame.Items[1].Object;
        Player.Tap("INT_CLOCK");
        Player.AwaitControl();
        new FingerHand(World.Current.Frame).Press(slot.GetBelow<Button>()!);
        Player.Rest(.2f);
        // The press follows directly on the return of control, and .2 seconds later the label must
        // still be unseen.
        Assert.Equal(0, slot.GetBelow<Label>()!.Alpha);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_finger_that_searches_taps_only_what_it_has_found(bool finds)
    {
        // The start is remembered because a walking character is the sign that something was
        // tapped. The other end point is a place where nothing answers.
        var (start, end) = (Game.Logic.PlayerCharacter!.Object.Position, finds ? PlaceOf("INT_CLOCK") : new(Screen.Width * .8f, Screen.Height * .3f));
        Devices.Touches.Begin(1, Screen.Width / 2, Screen.Height * .9f);
        // The finger lies still for .6 seconds before it moves, so this is a search and not a
        // quick tap.
        Player.Rest(.6f);
        Devices.Touches.Move(1, end.X, end.Y);
        Player.Rest(.1f);
        Devices.Touches.End(1);
        Player.Rest(1);
        Assert.Equal(finds, Game.Logic.PlayerCharacter.Object.Position != start);
    }

    [Theory]
    [InlineData(.2f)]
    [InlineData(1.5f)]
    public void Two_fingers_that_reveal_use_nothing_when_they_are_lifted(float seconds)
    {
        // The first finger lands right on the clock, which alone could set the character walking.
        // With .2 the whole gesture lasts only .3 seconds, and it must still count as no tap.
        var (start, clock) = (Game.Logic.PlayerCharacter!.Object.Position, PlaceOf("INT_CLOCK"));
        Devices.Touches.Begin(1, clock.X, clock.Y);
        Player.Rest(.05f);
        Devices.Touches.Begin(2, Screen.Width / 2, Screen.Height * .9f);
        Player.Rest(seconds);
        Devices.Touches.End(2);
        Player.Rest(.05f);
        Devices.Touches.End(1);
        Player.Rest(1);
        Assert.Equal(start, Game.Logic.PlayerCharacter.Object.Position);
    }

    [Fact]
    public void Nothing_is_held_without_a_finger()
    {
        new FingerHand(World.Current.Frame).Press(Lens);
        Assert.Equal(LogicStates.Interactive, Game.Logic.CurrentState);
    }

    /// <summary>However early he does it.</summary>
    [Theory]
    [InlineData(.2f, 0)]
    [InlineData(3, 1)]
    public void The_hint_stays_until_two_fingers_have_been_tried(float seconds, float seen)
    {
        var hint = World.Current.Find<MobileHint>()!;
        // The room is set and announced by hand, so nobody has to walk there first.
        hint.room2 = "house_hall";
        hint.CreatedRoom();
        // After .2 seconds the hint is not yet seen, after 3 it is. Revealing must do away with it
        // in both cases, even with one that has not yet appeared.
        Player.Rest(seconds);
        Assert.Equal(seen, hint.Get<CanvasGroup>()!.Alpha);

        Player.Reveal();
        Player.Rest(3);
        Assert.Equal(0, hint.Get<CanvasGroup>()!.Alpha);
    }
}
