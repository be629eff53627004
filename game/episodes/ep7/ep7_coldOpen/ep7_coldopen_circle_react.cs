namespace Lantern.Graphs;

/// <summary>He blows the candle out, and the dark has a door.</summary>
public sealed class ep7_coldopen_circle_react : Graph
{
    public required SceneObject RallyPoint;
    public required SceneObject original_background;
    public required SceneObject obstacle;
    public required SceneObject CharacterTint;
    public float Fade_to_Red = 3;
    public Color New_Tint = Color.Black;

    public ep7_coldopen_circle_react() => OnReact(Blow);

    async Chain Blow()
    {
        CutsceneStart();
        await MoveCharacter(Player, RallyPoint);
        CharacterLookAt(Player, "INT_CIRCLE");
        _ = PlayCharacterCustomAnimation("", "BlowsCandleOut");
        await Delay(1.5f);
        PlaySound("SFX_BLOWING_CANDLE");
        _ = SetAnimatorState("gfx_ep7_coldopen_darkness-candle-anim", "Blown");
        await Delay(.9f);
        await FadeOut(.2f);
        PlaySound("AMB_COLDOPEN_PHASE_2", loop: true);
        await ShowTitleUI("COLDOPEN_SENTENCE3");
        _ = PlayCharacterAnimation("", Idle, backToIdle: true);
        Darken();
        await FadeIn(Fade_to_Red);
        CutsceneEnd();
        ReactDone();
    }

    void Darken()
    {
        DisableAllChildren("CIRCLE");
        EnableAllChildren("COLDOPEN_DOOR");
        DisableObject(original_background);
        DisableObjects("GFX_CANDLE_LIGHT", "gfx_ep7_coldopen_darkness-candle-anim", "candle");
        ToggleComponent<PathObstacle>(obstacle);
        EnableObject("candle-shadows");
        SetCharacterTintColor(CharacterTint, New_Tint);
    }
}
