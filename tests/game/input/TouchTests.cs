using static Lantern.LogicManager;

namespace Lantern.Tests;

/// <summary>What fingers do besides tapping.</summary>
public sealed class TouchTests : InputTestBase
{
    public TouchTests() => Arrive(Device.Touch);

    static Button Lens => Frames.InventoryFrame.Items[0].Object.GetBelow<Button>()!;

    [Fact]
    public void The_lens_is_dragged_onto_what_is_to_be_looked_at()
    {
        new FingerHand(World.Current.Frame).Use(Lens, PlaceOf("INT_CLOCK"));
        Player.Rest(6);
        Assert.Equal(LogicStates.ThinkSkip, Game.Logic.CurrentState);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_finger_that_searches_taps_only_what_it_has_found(bool finds)
    {
        var (start, end) = (Game.Logic.PlayerCharacter!.Object.Position, finds ? PlaceOf("INT_CLOCK") : new(Screen.Width * .8f, Screen.Height * .3f));
        Devices.Touches.Begin(1, Screen.Width / 2, Screen.Height * .9f);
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
        hint.room2 = "house_hall";
        hint.CreatedRoom();
        Player.Rest(seconds);
        Assert.Equal(seen, hint.Get<CanvasGroup>()!.Alpha);

        Player.Reveal();
        Player.Rest(3);
        Assert.Equal(0, hint.Get<CanvasGroup>()!.Alpha);
    }
}
