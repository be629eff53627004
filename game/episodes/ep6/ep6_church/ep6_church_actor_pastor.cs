namespace Lantern.Graphs;

/// <summary>He turns round to answer; with the photograph he opens the way back to the manor.</summary>
public sealed class ep6_church_actor_pastor : Graph
{
    public ep6_church_actor_pastor()
    {
        OnActor(Address);
        OnCustomEvent("DLG_PASTOR_PHOTO_GIVEN", GivePhotograph);
    }

    async Chain Address()
    {
        CutsceneStart();
        await Delay(.5f);
        await SetAnimatorState("GFX_PASTOR", "Idle-Left");
        await PlayDialog("ep6_pastor");
        await Delay(.5f);
        _ = SetAnimatorState("GFX_PASTOR", "Idle-Right");
        if (FlagBoolCheck("UNLOCK_MANOR"))
        {
            await ShowTheManor();
            return;
        }
        CutsceneEnd();
        DialogActorDone();
    }

    async Chain ShowTheManor()
    {
        await Delay(1);
        FlagStringSet("MAP_RETURN_TO_ROOM", "UNLOCK_MANOR");
        FlagBoolSet("UNLOCK_MANOR", false);
        LoadRoom("ep6_map", fadeOut: true);
    }

    async Chain GivePhotograph()
    {
        InventoryAddItem("INV_PICTURE");
        FlagBoolSet("INV_PICTURE_TAKEN", true);
        FlagBoolSet("UNLOCK_MANOR", true);
        FlagBoolSet("NECKLACE_IN_PORT", false);
        DialogResume();
    }
}
