namespace Lantern;

/// <summary>Something comes into the light while the pointer is on its button, and the button can be pressed.</summary>
sealed class HoverHighlight : Behaviour
{
    const float PerFrame = .12f;

    bool isOver;

    public Graphic Light { get; set; } = null!;

    protected override void OnEnable() => (isOver, Light.Alpha) = (false, 0);

    protected override void OnPointerEnter() => isOver = true;

    protected override void OnPointerExit() => isOver = false;

    protected override void Update() => Light.Alpha = Math.Clamp(Light.Alpha + (isOver && Get<Button>()!.CanBePressed ? PerFrame : -PerFrame), 0, 1);
}
