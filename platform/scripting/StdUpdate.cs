namespace Lantern.Platform.Scripting;

/// <summary>Tells a graph of every frame.</summary>
public sealed class StdUpdate : GraphEventComponent
{
    public event GraphEventHandler? OnUpdate;

    protected internal override void Update() => OnUpdate?.Invoke(this, EventArgs.Empty);
}
