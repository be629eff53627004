namespace Lantern.Graphs;

/// <summary>Takes the cyanide, in any light.</summary>
public sealed class ep4_darkRoom_cyanide_react : DarkRoomGraph
{
    public ep4_darkRoom_cyanide_react() => OnReact(Take);

    async Chain Take()
    {
        DisableObject(Self);
        CutsceneStart();
        await ReachOut();
        DisableObject(IsRed ? "scn_cyanide" : "scn_cyanide-original");
        await DrawBack();
        InventoryAddItem("INV_CYANIDE");
        CutsceneEnd();
        ReactDone();
    }
}
