namespace Lantern.Graphs;

/// <summary>Nothing is poured into the envelope.</summary>
public sealed class ep4_combo_blackenvelope_product : DarkRoomGraph
{
    public ep4_combo_blackenvelope_product()
    {
        OnCombine("INV_CYANIDE", Refuse);
        OnCombine("INV_VITRIOL", Refuse);
    }

    Chain Refuse() => Think(CurrentRoom == "ep4_darkRoom" && IsRed ? "BLACKENVELOPE_IN_PRODUCTS_ROOM" : "BLACKENVELOPE_IN_PRODUCTS");
}
