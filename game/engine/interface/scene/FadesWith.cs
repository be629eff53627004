namespace Lantern;

/// <summary>The ground under a text: there as long as the text is, whatever lies behind.</summary>
sealed class FadesWith : Behaviour
{
    public Label Text { get; set; } = null!;

    protected override void LateUpdate() => Get<Image>()!.Alpha = Text.Alpha;
}
