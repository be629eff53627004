using System.Numerics;

namespace Lantern.Tests;

/// <summary>A test that begins in the hall of the guest house, and then handles the devices itself.</summary>
public abstract class InputTestBase : IDisposable
{
    Robot? player;

    protected Robot Player => player!;

    protected static GameManager Game => GameManager.Instance;

    protected static Devices Devices => World.Current.Devices;

    protected static Controller Hub => World.Current.Find<Controller>()!;

    protected static UIRoot Frames => World.Current.Find<UIRoot>()!;

    protected static Vector2 Cursor => new(Hub.TapPosition().X, Hub.TapPosition().Y);

    public void Dispose() => player?.Dispose();

    protected void Arrive(Device hands)
    {
        player = new(hands);
        player.Begin("house_hall", furnish: Guesthouse.Build);
        player.AwaitControl();
    }

    protected static Vector2 PlaceOf(string thing) => Eyes.PlaceOf(Eyes.Find(thing))!.Value;

    protected static void Push(params ReadOnlySpan<string> actions)
    {
        foreach (var action in actions)
        {
            Devices.Pad.Press(action);
            Devices.Pad.Release(action);
            World.Current.Run(3 / 60f);
        }
    }
}
