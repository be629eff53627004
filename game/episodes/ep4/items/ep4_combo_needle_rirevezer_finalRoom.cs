namespace Lantern.Graphs;

/// <summary>Rirevezer does not take the needle from a man who is standing.</summary>
public sealed class ep4_combo_needle_rirevezer_finalRoom : Graph
{
    public ep4_combo_needle_rirevezer_finalRoom() => OnCombine("CMB_RIREVEZER", () => PlayDialog("ep4_rirevezer_finalRoom"));
}
