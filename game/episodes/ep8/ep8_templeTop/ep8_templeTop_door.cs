namespace Lantern.Graphs;

/// <summary>Whoever brings the feather calls the great bird. For anybody else the door gives on the stairs.</summary>
public sealed class ep8_templeTop_door : Graph
{
    public required SceneObject RallyPointCTS;
    public required SceneObject SimurgAnimObj;

    public ep8_templeTop_door() => OnDoorOpen(Open);

    async Chain Open()
    {
        if (InventoryHasObject("INV_FEATHER") && Once("DOOR_TEMPLETOP"))
            await MeetTheBird();
        else
            await SendDown();
    }

    async Chain SendDown()
    {
        if (!InventoryHasObject("INV_FEATHER"))
            await ThinkInCutscene("TEMPLETOP_NO_FEATHER");
        LoadRoom("ep8_templeStairs", fadeOut: true);
    }

    async Chain MeetTheBird()
    {
        CutsceneStart();
        PlaySound("SFX_FLAP_WINGS");
        _ = SetAnimatorState("GFX_WINGS_OVERHEAD", "Pass");
        await Delay(1);
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        await Delay(.5f);
        await MoveCharacter("", RallyPointCTS);
        await Delay(.5f);
        await Think("TEMPLETOP_CTS_1");
        await Delay(1);
        ShowInventory(false);
        _ = Cry();
        await SetAnimatorState(SimurgAnimObj, "simurg-anim");
        await FadeOut(.01f);
        EnableObject("black_bg");
        await Delay(1);
        CutsceneEnd();
        SetFadeDuration(2);
        FadeColor(Color.White);
        LoadRoom("ep8_f3Hospital", fadeOut: true);
    }

    async Chain Cry()
    {
        await Delay(1.4f);
        PlaySound("SFX_SIMURG");
    }
}
