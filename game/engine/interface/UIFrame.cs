namespace Lantern;

/// <summary>A part of the interface that is shown and hidden as a whole.</summary>
public abstract class UIFrame : Behaviour
{
    CanvasGroup? group;

    /// <summary>On the same object.</summary>
    protected CanvasGroup Group => group ??= Get<CanvasGroup>() ?? throw new InvalidOperationException($"{this} has no canvas group");
}
