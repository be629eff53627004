/*
 * Sets Enabled on matching behaviours through one shared loop, to which each public call hands its
 * rule for the new value and its own event.
 */
namespace Lantern.Platform.Scripting;

/// <summary>Switches behaviours of objects by the names of their classes. Its own event comes within the call, also when nothing was switched.</summary>
public sealed class StdToggleComponent : GraphLogic
{
    public event GraphEventHandler? OnOut;
    public event GraphEventHandler? OffOut;
    public event GraphEventHandler? ToggleOut;

    public bool Out => true;

    public void TurnOn(IReadOnlyList<SceneObject?> Targets, params IReadOnlyList<string> ComponentNames) =>
        Switch(Targets, ComponentNames, static _ => true, OnOut);

    public void TurnOff(IReadOnlyList<SceneObject?> Targets, params IReadOnlyList<string> ComponentNames) =>
        Switch(Targets, ComponentNames, static _ => false, OffOut);

    /// <summary>
    /// Each behaviour flips from its own state, so a mixed group stays mixed, and a target listed
    /// twice flips twice.
    /// </summary>
    public void Toggle(IReadOnlyList<SceneObject?> Targets, params IReadOnlyList<string> ComponentNames) =>
        Switch(Targets, ComponentNames, static on => !on, ToggleOut);

    void Switch(IReadOnlyList<SceneObject?> targets, IReadOnlyList<string> names, Func<bool, bool> change, GraphEventHandler? done)
    {
        foreach (var target in targets)
        {
            // Compares the short name of the exact class, so a base class's name finds no derived
            // one. The copy keeps the loop valid if switching one changes the object's behaviours.
            foreach (var behaviour in target.OrNull()?.Behaviours.Where(behaviour => names.Contains(behaviour.GetType().Name)).ToArray() ?? [])
                behaviour.Enabled = change(behaviour.Enabled);
        }
        done?.Invoke(this, EventArgs.Empty);
    }
}
