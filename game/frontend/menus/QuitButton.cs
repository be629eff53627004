namespace Lantern;

/// <summary>Escape closes the game.</summary>
public sealed class QuitButton : Behaviour
{
    protected override void Update()
    {
        if (!World.Current.Devices.Keys.WentDown(Key.Escape))
            return;
        World.Current.Machine.Quit();
        Log.Information("Application Quit");
    }
}
