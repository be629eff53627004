namespace Lantern;

/// <summary>Its group is seen as long as something holds.</summary>
sealed class SeenWhile(Func<bool> holds) : Behaviour
{
    protected override void LateUpdate() => Get<CanvasGroup>()!.Alpha = holds() ? 1 : 0;
}
