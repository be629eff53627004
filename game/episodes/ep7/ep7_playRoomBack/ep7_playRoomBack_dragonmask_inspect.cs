/*
 * Shows the mask as a full image during a thought, then hides it and gives the inventory back.
 */
namespace Lantern.Graphs;

public sealed class ep7_playRoomBack_dragonmask_inspect : Graph
{
    public required SceneObject DragonMask;

    [Names(Named.Thought, Needed = true)]
    public string InspectInventorySentence = "";

    public ep7_playRoomBack_dragonmask_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        ShowInventory(false);
        _ = FullImageShow(DragonMask);
        // Once lets the scare sound play on the first look only; later looks are silent.
        if (Once("SCAREMASK_FIRST_TIME"))
            PlaySound("SFX_SCARE_MASK");
        await Delay(2.5f);
        await Think(InspectInventorySentence);
        ShowInventory(false);
        await Delay(1);
        await FullImageHide();
        ShowInventory(true);
        CutsceneEnd();
        InspectDone();
    }
}
