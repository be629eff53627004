namespace Lantern.Graphs;

/// <summary>He opens the coffin, and the shaft is shut over him.</summary>
public sealed class ep7_holeBottom_main_coffin_react2 : Graph
{
    public required SceneObject Sprite;
    public required SceneObject PLATE;
    public SceneObject? Camera;
    public float Open_Coffin_Transition = 5;
    public float Pre_image_delay = 1;
    public float Post_image_delay = 1;
    public float Time_to_start_plate_animation = 2;
    public float Fade_Out_Slab = 4.4f;
    public float End_Pause = 5;
    public float Time_to_quit_inventory = 1;

    public ep7_holeBottom_main_coffin_react2() => OnReact(Open);

    async Chain Open()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        await Think("MAIN_COFFIN_2");
        _ = PlayCharacterCustomAnimation("", "HeavesLid");
        await SetAnimatorState("GFX_MAIN_COFFIN", "Lifted");
        await FadeOut(1);
        await ShowTitleUI("MAIN_COFFIN_3");
        PlaySound("SFX_COFFIN_OPEN");
        _ = SetAnimatorState("GFX_LIGHT_UNDER_LID", "Opens");
        _ = PlayAfter(4.7f, "SFX_COFFIN_SCARE2");
        await Delay(Open_Coffin_Transition);
        await SeeInside();
        await ShutShaft();
        LoadRoom("ep7_veil", fadeOut: false);
    }

    async Chain SeeInside()
    {
        HoldUp(Sprite);
        var seen = FadeIn(0.2f);
        PlaySound("SFX_COFFIN_SCARE");
        _ = PlayAfter(3, "SFX_HOLE_CLOSE");
        DestroyCharacter("Zizuvuraz");
        await seen;
        await Delay(Pre_image_delay);
        _ = SetState("GFX_MAIN_COFFIN", "Opened");
        EnableObject("GFX_ZIZUVURAZ_FAKE_STEPPING_BACK");
        await PutAway(Sprite, after: Post_image_delay);
        _ = SetAnimatorState("GFX_ZIZUVURAZ_FAKE_STEPPING_BACK", "SteppingBack");
    }

    async Chain ShutShaft()
    {
        await Delay(Time_to_start_plate_animation);
        PlaySound("SFX_HOLE_PLATE");
        var shut = SetAnimatorState(PLATE, "platemoving");
        _ = FadeOut(Fade_Out_Slab);
        await shut;
        DisableObjects("INT_MAIN_COFFIN", "INT_MAIN_COFFIN2", "DOOR_HOLEBOTTOM_PASSAGE", "DECO_COFFIN1", "DECO_COFFIN2", "DECO_COFFIN3");
        DisableObjects("DECO_COFFIN_HOLE", "DECO_SYMBOL_CIRCLES", "DECO_SUN_SYMBOL");
        await Delay(End_Pause);
    }

    async Chain PlayAfter(float seconds, [Names(Named.Sound)] string sound)
    {
        await Delay(seconds, of: sound);
        PlaySound(sound);
    }
}
