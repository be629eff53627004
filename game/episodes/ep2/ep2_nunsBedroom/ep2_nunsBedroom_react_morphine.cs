namespace Lantern.Graphs;

/// <summary>He takes the morphine; downstairs, Ziridur has not waited for it.</summary>
public sealed class ep2_nunsBedroom_react_morphine : Graph
{
    public ep2_nunsBedroom_react_morphine() => OnReact(Take);

    async Chain Take()
    {
        _ = PlayCharacterAnimation("", OpenTheDoor);
        DisableObject(Self);
        DisableObject("gfx_morphine");
        InventoryAddItem("INV_MORPHINE");
        FlagBoolSet("ZIRIDUR_GONE", true);
        ReactDone();
    }
}
