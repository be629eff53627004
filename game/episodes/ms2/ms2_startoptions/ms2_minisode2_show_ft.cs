namespace Lantern.Graphs;

/// <summary>A caption, named after its text, appears when the film calls it.</summary>
public sealed class ms2_minisode2_show_ft : SlideStep
{
    const string Caption = "SILENT_FILM_";

    // the name is spelled out, so that the check knows which texts can be meant
    public ms2_minisode2_show_ft() => OnShow(async () => _ = ShowFloatingText(Self, Caption + Self.Name[Caption.Length..]));
}
