namespace Lantern;

/// <summary>Gives back a control of the interface that a room has switched off, however the room is left.</summary>
public sealed class ReactivatesOnDestroy : Behaviour
{
    public SceneObject? Target { get; set; }

    protected override void OnDestroy() => Target.OrNull()?.Active = true;
}
