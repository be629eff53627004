/*
 * Takes the broken chain from the bicycle: he crouches, the bicycle gives way to INT_BIKE_3, and
 * the chain's picture is held up during a thought before the item is added.
 */
namespace Lantern.Graphs;

public sealed class ep7_millExt_bike_react : Graph
{
    public required SceneObject Inv_chainBroken;

    public ep7_millExt_bike_react() => OnReact(TakeChain);

    async Chain TakeChain()
    {
        CutsceneStart();
        CharacterLookAt("", Self);
        await PlayCharacterAnimation("", Crouch);
        await Delay(.25f);
        DisableObject(Self);
        EnableObject("INT_BIKE_3");
        _ = FullImageShow(Inv_chainBroken);
        await Delay(1);
        await Think("BIKE_REACT");
        await Delay(.5f);
        _ = FullImageHide();
        // The chain is an object apart from the bicycle, so swapping the bicycles does not remove
        // it.
        DisableObject("GFX_CHAIN");
        InventoryAddItem("INV_CHAINBROKEN");
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }
}
