using System.Numerics;

namespace Lantern.Tests;

public sealed class CompassTests : IDisposable
{
    readonly Robot guest = new(Device.Mouse);

    public void Dispose() => guest.Dispose();

    /// <summary>The first picture points up, those after it clockwise. Beside the goal the needle rests.</summary>
    [Theory]
    [InlineData(0, 3, 0)]
    [InlineData(3, 0, 2)]
    [InlineData(-3, -3, 5)]
    [InlineData(.5f, .5f, 7)]
    public void The_needle_points_to_the_goal(float x, float y, int picture)
    {
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        var pictures = Enumerable.Range(0, 8).Select(_ => new Sprite(new Cut())).ToList();
        var compass = new Ep6InvCompass { NorthFrame = 7 };
        var item = NodeFixtures.Place("INV_COMPASS", new InventoryItem { InventoryTextures = pictures }, compass);
        item.StaysAcrossScenes = true;

        World.Current.SceneLoaded += _ => NodeFixtures.Place("CompassDirection");
        GameManager.Instance.LoadRoom("house_pantry", false);
        guest.Enter("house_pantry");
        Assert.Equal(Ep6InvCompass.CompassStates.Working, compass.State);
        item.Get<InventoryItem>()!.SetInventoryTextureIndex(7);
        var player = GameManager.Instance.Logic.PlayerCharacter!.Object;
        World.Current.Find("CompassDirection")!.Position = player.Position + new Vector3(x, y, 0);
        World.Current.Frame();
        Assert.Equal(picture, item.Get<InventoryItem>()!.InventoryTextureIndex);
    }
}
