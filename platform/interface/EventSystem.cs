namespace Lantern.Platform;

/// <summary>Remembers which control was used last.</summary>
public sealed class EventSystem : Behaviour
{
    SceneObject? selected;

    public SceneObject? Selected
    {
        get => selected.OrNull();
        set => selected = value;
    }
}
