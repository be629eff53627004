namespace Lantern.Graphs;

/// <summary>Under the tile a crow sits on a glass eye.</summary>
public sealed class ep5_sealedroom_tile2_react : MirrorStageGraph
{
    public float delay_pre_cuervo = 1;
    public required SceneObject EYE_FULL;

    public ep5_sealedroom_tile2_react() => OnReact(ReachIn);

    async Chain ReachIn()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        await Delay(delay_pre_cuervo);
        await MeetCrow();
        await LookAtEye();
        _ = SetAnimatorState("crow-hole", "FliesOff");
        await Delay(1);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        DisableObject("crow-hole");
        AdvanceMirrorPatient("STATE3");
        DisableObject(Self);
        EnableObject("INT_TILE3");
        CutsceneEnd();
        ReactDone();
    }

    async Chain MeetCrow()
    {
        ShowInventory(false);
        EnableObject("crow-hole");
        _ = SetAnimatorState("crow-hole", "Comes");
        PlaySound("SFX_CROW_SCARE", FindObject("SFX_CROW_SCARE"));
        InventoryAddItem("INV_CRYSTALEYE");
        await Remark(3, "CROW_DESCRIPTION");
        _ = SetAnimatorState("crow-hole", "StepsAside");
        await Remark(2, "PICKUP_EYE");
    }

    async Chain LookAtEye()
    {
        _ = FullImageShow(EYE_FULL);
        await Remark(2, "INV_CRYSTALEYE_DESCRIPTION");
        await Delay(2);
        _ = FullImageHide();
        ShowInventory(true);
    }

    async Chain Remark(float after, [Names(Named.Thought)] string thought)
    {
        await Delay(after);
        ShowInventory(true);
        await Think(thought);
        ShowInventory(false);
    }
}
