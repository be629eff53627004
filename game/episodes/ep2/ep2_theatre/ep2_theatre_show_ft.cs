namespace Lantern.Graphs;

/// <summary>Shows a card of the film; its text has the name of its object.</summary>
public sealed class ep2_theatre_show_ft : SlideStep
{
    public ep2_theatre_show_ft() => OnShow(async () => _ = ShowFloatingText(Self, Self.Name));
}
