/*
 * Runs when one of the dishes is used: Light sets its flag, Kindle plays the flame and fog, and
 * Chant adds a drum and a phrase. AllDishesOnCheck decides whether this was the last dish; if so
 * the player gives up the torch, and after the chant CallToTheMiddle enables the final trigger.
 */
namespace Lantern.Graphs;

/// <summary>He lights one of the four dishes. The drums grow with each; after the last the middle of the stage waits for him.</summary>
public sealed class ep0_stage_dish_react : Graph
{
    [Names(Named.Flag, Needed = true)]
    public string FLAG_NAME = "";
    public required SceneObject Scene_Dish_Object;
    public required SceneObject Fog_1;
    public required SceneObject Fog_2;
    public required string Chorus_Animation;

    [Names(Named.Floating, Needed = true)]
    public string Floating_Text = "";
    public required SceneObject Floating_Text_Chorus;
    public float CHORUS_PHRASE_DURATION = 3.5f;

    public ep0_stage_dish_react() => OnReact(Light);

    async Chain Light()
    {
        CutsceneStart();
        // Set before the first check, so that the dish now being lit can count towards the full
        // set.
        FlagBoolSet(FLAG_NAME, true);
        await PlayCharacterCustomAnimation("", "Lighting");
        await Kindle();
        if (AllDishesOnCheck())
            await LetGoOfTorch();
        else
            await Delay(.2f);
        await Chant();
        DisableObject(Self);
        if (AllDishesOnCheck())
            await CallToTheMiddle();
        CutsceneEnd();
        ReactDone();
    }

    async Chain Kindle()
    {
        // The chain is kept rather than awaited here, so the sound starts with the flames; the
        // looping state follows only once the kindling has run out.
        var catches = SetState(Scene_Dish_Object, "dish_being_lit");
        PlaySound("SFX_LIGHTING_DISH");
        await catches;
        _ = SetState(Scene_Dish_Object, "dish_lit_D");
        _ = SetState(Fog_1, "FogOn");
        _ = SetState(Fog_2, "FogOn");
    }

    async Chain LetGoOfTorch()
    {
        ChangeAnimatorController("Unknown", "MovesWithoutTorch");
        CharacterLookAt("Unknown", Scene_Dish_Object);
        await PlayCharacterAnimation("", Idle, backToIdle: true);
    }

    async Chain Chant()
    {
        _ = SetState("SCN_CHORUS", Chorus_Animation);
        // Counts dishes in the order of lighting, not by side: the counter goes from 0 to 1 for
        // the first, which plays SFX_DRUMS_CHORUS1, and the fourth plays SFX_DRUMS_CHORUS4.
        var lit = (int)FlagNumberGet("CHORUS_DRUM_ORDER") + 1;
        FlagNumberSet("CHORUS_DRUM_ORDER", lit);
        PlaySound("SFX_DRUMS_CHORUS" + lit, Scene_Dish_Object);
        await ShowFloatingText(Floating_Text_Chorus, Floating_Text, CHORUS_PHRASE_DURATION);
    }

    async Chain CallToTheMiddle()
    {
        await Tock();
        await SetState("SCN_CHORUS", "Chorus 6");
        await ShowFloatingText(Floating_Text_Chorus, "CHORUS_06", CHORUS_PHRASE_DURATION);
        await Tock();
        await Delay(1);
        EnableObject("TRG_FINAL_CTS");
    }

    async Chain Tock()
    {
        // The room gives "tock" six drawings over 1.2 seconds, .2 each, so a sound one second in
        // falls as the last one brings the arm down.
        await Delay(1);
        _ = SetState("SCN_MASTER", "tock");
        await Delay(1);
        PlaySound("SFX_TOCK", FindObject("SCN_MASTER"));
    }
}
