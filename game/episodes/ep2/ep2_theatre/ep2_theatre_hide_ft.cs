namespace Lantern.Graphs;

public sealed class ep2_theatre_hide_ft : SlideStep
{
    public ep2_theatre_hide_ft() => OnHide(async () => HideFloatingText(Self));
}
