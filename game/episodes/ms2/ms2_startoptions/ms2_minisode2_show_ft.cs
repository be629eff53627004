namespace Lantern.Graphs;

/// <summary>A caption, named after its text, appears when the film calls it.</summary>
public sealed class ms2_minisode2_show_ft : Graph
{
    const string Caption = "SILENT_FILM_";

    public ms2_minisode2_show_ft() => OnCustomEvent(Show);

    async Chain Show(string heard)
    {
        // spelled out, so that the check knows which texts can be meant
        var text = Caption + Self.Name[Caption.Length..];
        if (heard == "SHOW" + Self.Name)
            _ = ShowFloatingText(Self, text);
    }
}
