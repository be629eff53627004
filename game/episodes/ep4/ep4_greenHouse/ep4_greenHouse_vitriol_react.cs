namespace Lantern.Graphs;

public sealed class ep4_greenHouse_vitriol_react : Graph
{
    public ep4_greenHouse_vitriol_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("VarazaLamp", PickPing);
        InventoryAddItem("INV_VITRIOL");
        DisableObjects("INT_VITRIOL", "vitriol");
        await PlayCharacterAnimation("VarazaLamp", PickPong, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
