/*
 * Leads both men into the light and ends in the credits, all in one cutscene. Follow sets the
 * pace, while GrowPale and CloseIn run beside it without being awaited.
 */
namespace Lantern.Graphs;

/// <summary>Rirevezer looks round once and goes ahead; Varaza follows him out of the season.</summary>
public sealed class ep4_fog_trigger_fog : Graph
{
    public required SceneObject wp_varaza1;
    public required SceneObject wp_rirevezer;
    public required SceneObject wp_varaza2;

    public ep4_fog_trigger_fog() => OnTriggerOnce(Follow);

    async Chain Follow()
    {
        CutsceneStart();
        await MoveCharacter("VarazaFog", wp_varaza1);
        CharacterLookAtDirection("rirevezer", Left);
        await Delay(0.5f);
        CharacterLookAtDirection("rirevezer", Right);
        _ = GrowPale();
        await MoveCharacter("rirevezer", wp_rirevezer);
        DisableObject("ACT_RIREVEZERFOG");
        _ = MoveCharacter("VarazaFog", wp_varaza2);
        await Delay(1);
        // The room changes when this sound ends, so it has to outlast CloseIn's 1 + 3 seconds if
        // the load is to find the screen dark.
        var bird = PlaySoundToEnd("FX_BIRD");
        _ = CloseIn();
        await bird;
        CutsceneEnd();
        LoadRoom("ep4_credits", fadeOut: false);
    }

    /// <summary>He is lost in the light before he gets there.</summary>
    async Chain GrowPale()
    {
        await Delay(1.1f);
        await FadePeople(1.2f, "rirevezer");
    }

    async Chain CloseIn()
    {
        await Delay(1);
        EnableObject("fog1");
        // As long as the "Idle" state of fog1, which whitens and then darkens the picture.
        await Delay(3);
        await FadeOut(0);
        AbortMovement("VarazaFog");
    }
}
