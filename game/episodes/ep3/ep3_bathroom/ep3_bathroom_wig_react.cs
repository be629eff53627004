/*
 * Moves the wig from the doll to the inventory: its picture goes while the hand is still stretched
 * out, and INT_WIG then gives way to INT_NO_WIG, so that the doll is afterwards only looked at.
 */
namespace Lantern.Graphs;

/// <summary>He takes the doll's wig.</summary>
public sealed class ep3_bathroom_wig_react : Graph
{
    public ep3_bathroom_wig_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await Think("SCN_DOLL_TAKEWING");
        await PlayCharacterAnimation("Varaza", PickPing);
        await Delay(1);
        DisableObject("gfx_Doll_Wig");
        InventoryAddItem("INV_WIG");
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        DisableObject("INT_WIG");
        EnableObject("INT_NO_WIG");
        CutsceneEnd();
        ReactDone();
    }
}
