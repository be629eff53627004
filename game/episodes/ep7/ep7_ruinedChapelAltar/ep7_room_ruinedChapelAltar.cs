namespace Lantern.Graphs;

/// <summary>Shows the altar that was chosen, and hides the other three.</summary>
public sealed class ep7_room_ruinedChapelAltar : Graph
{
    public ep7_room_ruinedChapelAltar()
    {
        OnRoom(Awake, async () => RoomStartDone(), async () => RoomExitDone(), Debug);
        OnCustomEvent("ALTAR_PUZZLE_SOLVED", async () => LoadRoom("ep7_ruinedChapel", true));
    }

    async Chain Awake()
    {
        RoomAwakeDone();
        var chosen = FlagStringGet("CHAPEL_ALTAR_SYMBOL");
        ShowIf(chosen is "1" or "", "ALTAR1");
        ShowIf(chosen is "2", "ALTAR2");
        ShowIf(chosen is "3", "ALTAR3");
        ShowIf(chosen is "4", "ALTAR4");
    }

    void ShowIf(bool chosen, [Names(Named.Below)] string altar)
    {
        if (!chosen)
        {
            DisableAllChildren(altar);
            return;
        }
        EnableAllChildren(altar);
        if (GetAltarSymbolIndex(altar) >= 0)
            DisableObject("CMB_" + altar);
    }

    async Chain Debug()
    {
        FlagStringSet("CHAPEL_ALTAR_SYMBOL", "1");
        InventoryAddItem("INV_CLAPBOARD4");
    }
}
