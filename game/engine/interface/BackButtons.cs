using static Lantern.Platform.Machine.Platforms;

namespace Lantern;

/// <summary>The three looks of a frame's back button, of which one fits the machine.</summary>
static class BackButtons
{
    public static void Choose(SceneObject usual, SceneObject ps4, SceneObject otherConsoles)
    {
        var hasPad = World.Current.Devices.Pad.Joysticks.Count > 0;
        var chosen = World.Current.Machine.Platform switch
        {
            Switch => usual,
            XboxOne => otherConsoles,
            PS4 => ps4,
            _ => hasPad ? otherConsoles : usual,
        };
        foreach (var button in (SceneObject[])[usual, ps4, otherConsoles])
            button.Active = button == chosen;
    }
}
