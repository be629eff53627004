/*
 * Lifts the mask off the dragon, shows it empty and puts the coin in the inventory. The flag
 * DRAGONMASK_WATCHED is set at the end.
 */
namespace Lantern.Graphs;

public sealed class ep7_playRoomBack_dragonmask_react : Graph
{
    public required SceneObject DragonMask;

    public ep7_playRoomBack_dragonmask_react() => OnReact(Lift);

    async Chain Lift()
    {
        CutsceneStart();
        // The upright dragon goes and the collapsing one appears before the slump is played, so
        // the two are not seen together.
        DisableObject(Self);
        EnableObject("INT_DRAGONMASK2");
        _ = SetAnimatorState("INT_DRAGONMASK2", "Slumps");
        _ = PlayCharacterAnimation("", PickPing);
        await Think("DRAGONMASK_REACT1");
        _ = PlayCharacterAnimation("", PickPong);
        ShowInventory(false);
        await Delay(1);
        _ = FullImageShow(DragonMask);
        await Delay(2);
        await Think("DRAGONMASK_REACT2");
        ShowInventory(false);
        await Delay(1);
        _ = FullImageHide();
        InventoryAddItem("INV_COIN");
        ShowInventory(true);
        FlagBoolSet("DRAGONMASK_WATCHED", true);
        CutsceneEnd();
        ReactDone();
    }
}
