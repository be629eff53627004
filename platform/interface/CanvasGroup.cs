namespace Lantern.Platform;

/// <summary>Acts on all that lies below its object.</summary>
public sealed class CanvasGroup : Behaviour
{
    /// <summary>From 0 to 1. Those of groups within groups are multiplied.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Controls below can be used, if those above allow it too.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>What lies below takes the pointer; else it goes through to what is behind.</summary>
    public bool BlocksPointer { get; set; } = true;

    /// <summary>Opaque and usable, or neither.</summary>
    public void Show(bool shown)
    {
        Alpha = shown ? 1 : 0;
        Interactable = BlocksPointer = shown;
    }

    /// <summary>Every group on the object and above it is interactable.</summary>
    public static bool Allows(SceneObject thing)
    {
        for (var next = thing; next != null; next = next.Parent)
        {
            if (next.Get<CanvasGroup>() is { Interactable: false })
                return false;
        }
        return true;
    }
}
