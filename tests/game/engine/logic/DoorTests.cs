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
        Assert.Equal(["house_hall"], World.Current.FindAll<Door>().Where(door => !door.IsClosed && !door.AlwaysOpen).Select(door => door.Room));
        Assert.Equal(["house_hall"], World.Current.FindAll<Door>().Where(door => door.GoneThrough).Select(door => door.Room));
    }
}
