namespace Lantern.Graphs;

/// <summary>A caption, named after its text, appears when the film calls it.</summary>
public sealed class ms2_minisode2_show_ft : Graph
{
    public ms2_minisode2_show_ft() => OnCustomEvent(Show);

    async Chain Show(string heard)
    {
        if (heard == "SHOW" + Self.Name)
            _ = ShowFloatingText(Self, Self.Name);
    }
}
