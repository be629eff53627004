namespace Lantern.Graphs;

/// <summary>A crow comes to the window that he is passing; he stops and looks.</summary>
public abstract class CrowAtWindow : Graph
{
    protected CrowAtWindow([Names(Named.Sound)] string caw, [Names(Named.Here), Names(Named.Shown)] string window) => OnTriggerOnce(() => Startle(caw, window));

    async Chain Startle(string caw, string window)
    {
        AbortMovement("Varaza");
        PlaySound(caw);
        EnableObject(window);
        _ = SetAnimatorState(window, "Lands");
        CharacterLookAt("Varaza", window);
    }
}
