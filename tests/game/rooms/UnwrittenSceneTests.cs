namespace Lantern.Tests;

public sealed class UnwrittenSceneTests
{
    [Fact]
    public void It_opens_says_what_it_is_and_leads_back()
    {
        using var player = new Robot(Device.Mouse);
        player.Begin("ep1_hall", furnish: world => world.Scenes.Add(nameof(ep1_unwritten), () => [.. new ep1_unwritten().Make().Objects]));
        player.Tap("INT_CLOCK");
        GameManager.Instance.LoadRoom(nameof(ep1_unwritten), true);
        player.Arrive(nameof(ep1_unwritten));
        Assert.Contains(World.Current.FindAll<Label>(), label => label.Text == "The scene ep1_unwritten is not written yet.");

        player.Tap("INT_BACK");
        player.Arrive("ep1_hall");
    }

    sealed class ep1_unwritten : RoomScene;
}
