namespace Lantern.Graphs;

/// <summary>He picks up the broken mask, and finds a photograph under it.</summary>
public sealed class ep3_oldLadyRoom_react_maskBroken : Graph
{
    public ep3_oldLadyRoom_react_maskBroken() => OnReact(PickUp);

    async Chain PickUp()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await Delay(0.25f);
        DisableObject(Self);
        InventoryAddItem("INV_MASK_BROKEN");
        await LookAtMask();
        await Delay(0.5f);
        await Think("OLDLADY_PIC_1");
        await LookAtPhotograph();
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
        ReactDone();
    }

    async Chain LookAtMask()
    {
        EnableObject("mask-hi-res");
        ShowInventory(false);
        await SetAnimatorState("mask-hi-res", "FadeIn");
        DisableObject("gfx_Mask_Broken_Scene");
        await WaitForClick();
        CutsceneStart();
        await Think("MASK_DETAIL_1");
        await Think("MASK_DETAIL_2");
        _ = SetAnimatorState("mask-hi-res", "FadeOut");
        _ = SetAnimatorState("GFX_MASK_PUT_AWAY", "Fades");
        ShowInventory(false);
        DisableObject("mask-hi-res");
    }

    async Chain LookAtPhotograph()
    {
        EnableObject("OldPicture-hi-res");
        ShowInventory(false);
        await SetAnimatorState("OldPicture-hi-res", "FadeIn");
        await WaitForClick();
        CutsceneStart();
        await Think("OLDLADY_PIC_2");
        await SetAnimatorState("OldPicture-hi-res", "FadeOut");
        DisableObject("OldPicture-hi-res");
    }
}
