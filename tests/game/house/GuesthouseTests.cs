namespace Lantern.Tests;

/// <summary>A short stay, with the real devices.</summary>
public sealed class GuesthouseTests
{
    [Theory]
    [InlineData(Hands.Mouse)]
    [InlineData(Hands.Touch)]
    [InlineData(Hands.Pad)]
    public void A_guest_finds_his_way_through_the_house(Hands hands)
    {
        using var guest = new Robot(hands);
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.Tap("INT_CLOCK");

        // what is locked needs the key, which needs a hand
        guest.Tap("INT_TRUNK");
        guest.Tap("INT_KEY");
        guest.Use("INV_LENS", "INV_KEY");
        guest.Use("INV_KEY", "CMB_TRUNK");
        guest.AwaitControl();
        Assert.True(guest.Has("INV_BELL") && !guest.Has("INV_KEY"));
        guest.Tap("INT_TRUNK_OPEN");

        // answers are offered as he learns, and not twice
        guest.Tap("ACT_PORTER");
        guest.Say(1);
        guest.Say(1);
        guest.AwaitControl();
        Assert.True(GameManager.Instance.Flags.GetFlagBool("PORTER_TOLD"));

        // a door opens to the first, and lets the second through
        guest.Tap("DOOR_HALL_PANTRY");
        guest.Tap("DOOR_HALL_PANTRY");
        guest.Enter("house_pantry");
        guest.Tap("INT_BARREL");
        guest.Tap("DOOR_PANTRY_HALL");
        guest.Tap("DOOR_PANTRY_HALL");
        guest.Enter("house_hall");

        // two pages, each put away with its tap
        guest.Tap("INT_EXIT_HALL_LETTER");
        guest.Enter("house_letter");
        guest.Tap("INT_LETTER");
        guest.Read();
        guest.Read();
        guest.AwaitControl();
        Assert.True(GameManager.Instance.Flags.GetFlagBool("LETTER_READ"));
    }

    [Fact]
    public void The_house_owes_its_guests_nothing() => Assert.Empty(RoomCheck.Complaints(Guesthouse.Rooms));
}
