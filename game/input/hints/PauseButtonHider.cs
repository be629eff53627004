namespace Lantern;

/// <summary>For a button that can be pressed without being seen.</summary>
public sealed class PauseButtonHider : Behaviour
{
    protected override void OnCreate() => Get<CanvasGroup>()?.Alpha = 0;
}
