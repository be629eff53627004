/*
 * Lays the board on one of four altars, gives back the board that lay there, and then has the
 * puzzle brought up to date.
 */
namespace Lantern.Graphs;

/// <summary>Is laid on an altar, in place of what lies there.</summary>
public sealed class ep7_inv_clapboard : Graph
{
    /// <summary>
    /// Belongs with ID: index 3 goes with INV_CLAPBOARD4, so the two have to change together.
    /// </summary>
    public int Clap_Index = 3;

    [Names(Named.Item)]
    public string ID = "INV_CLAPBOARD4";

    public ep7_inv_clapboard()
    {
        OnCombine("CMB_ALTAR1", () => Lay("ALTAR1"));
        OnCombine("CMB_ALTAR2", () => Lay("ALTAR2"));
        OnCombine("CMB_ALTAR3", () => Lay("ALTAR3"));
        OnCombine("CMB_ALTAR4", () => Lay("ALTAR4"));
    }

    async Chain Lay(string altar)
    {
        CutsceneStart();
        // An empty name means a bare altar; any other is also the name of the item to give back.
        if (GetAltarClapName(altar) is not "" and var other)
        {
            RemoveClap(altar);
            InventoryAddItem(other);
        }
        InventoryRemoveItem(ID);
        PutClapOnAltar(altar, Clap_Index);
        UpdateAltarPuzzle("Room");
        CutsceneEnd();
    }
}
