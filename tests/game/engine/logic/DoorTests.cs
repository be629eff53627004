/*
 * Plays a furnished guest house through a Robot and checks how doors answer one press or two. Each
 * test begins in house_hall and waits for control before it acts, then reads the outcome from the
 * doors in World.Current or from GameManager. SetOutFor presses without waiting for the walk to
 * end, so the Rest or Watch that follows decides at what moment the next press lands.
 */
namespace Lantern.Tests;

public sealed class DoorTests
{
    [Fact]
    public void A_plain_door_that_he_has_come_through_stands_open_and_is_known()
    {
        using var guest = new Robot(Device.Mouse);
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        guest.GoThrough("house_pantry");
        guest.AwaitControl();
        // The world now holds the pantry, so the one match is its door back: Room names where a
        // door leads. Doors that are AlwaysOpen are left out, as they would be open without his
        // coming through.
        Assert.Equal(["house_hall"], World.Current.FindAll<Door>().Where(door => !door.IsClosed && !door.AlwaysOpen).Select(door => door.Room));
        Assert.Equal(["house_hall"], World.Current.FindAll<Door>().Where(door => door.GoneThrough).Select(door => door.Room));
    }

    /// <summary>On his way there, or while it opens.</summary>
    [Theory]
    [InlineData(Device.Mouse, .3f)]
    [InlineData(Device.Touch, .3f)]
    [InlineData(Device.Pad, .3f)]
    [InlineData(Device.Mouse, 0)]
    [InlineData(Device.Touch, 0)]
    [InlineData(Device.Pad, 0)]
    public void A_shut_door_that_is_pressed_twice_is_gone_through(Device hands, float pause)
    {
        using var guest = new Robot(hands);
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        var door = World.Current.FindAll<Door>().Single(door => door.Room == "house_pantry");
        guest.SetOutFor(door.DoorName);
        // Zero stands for no fixed delay: the second press waits until control is gone, so it
        // lands while the door opens. With .3 it lands while he is still walking.
        if (pause == 0)
            guest.Watch(() => GameManager.Instance.Logic.CurrentState == LogicManager.LogicStates.NoInteractive, "the door opening");
        guest.Rest(pause);
        guest.SetOutFor(door.DoorName);
        guest.Enter("house_pantry");
    }

    [Theory]
    [InlineData(1, "")]
    [InlineData(2, "house_letter")]
    public void The_way_by_which_he_came_is_left_at_once_when_it_is_pressed_twice(int presses, string leaving)
    {
        using var guest = new Robot(Device.Mouse);
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        guest.GoThrough("house_letter");
        guest.GoThrough("house_hall");
        // The clock draws him away from the exit he has just come in by, so the presses start from
        // elsewhere in the hall.
        guest.Tap("INT_CLOCK");
        guest.AwaitControl();
        for (var press = 0; press < presses; press++)
        {
            guest.SetOutFor("INT_EXIT_HALL_LETTER");
            guest.Rest(.2f);
        }
        // Read .2 seconds after the last press: one press has loaded nothing yet, two have already
        // begun house_letter.
        Assert.Equal(leaving, GameManager.Instance.RoomBeingLoaded);
    }

    [Fact]
    public void A_shut_door_that_is_pressed_once_is_only_opened()
    {
        using var guest = new Robot(Device.Mouse);
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        guest.SetOutFor("DOOR_HALL_PANTRY");
        // Ten seconds leave time for the walk and the opening, so a door that led on by itself
        // would show up as a change of room.
        guest.Rest(10);
        Assert.Equal("house_hall", GameManager.Instance.CurrentRoomName);
        Assert.Equal(LogicManager.LogicStates.Interactive, GameManager.Instance.Logic.CurrentState);
    }
}
