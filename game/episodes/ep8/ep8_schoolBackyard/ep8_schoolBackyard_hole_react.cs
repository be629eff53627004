namespace Lantern.Graphs;

/// <summary>He covers the root. It comes up behind the mirror.</summary>
public sealed class ep8_schoolBackyard_hole_react : Graph
{
    public ep8_schoolBackyard_hole_react() => OnReact(Bury);

    async Chain Bury()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Crouch);
        _ = PlayCharacterCustomAnimation("", "ShovesEarth");
        _ = SetAnimatorState("GFX_SPADE", "InHisHands");
        await SetAnimatorState("GFX_SHOVED_EARTH", "Fills");
        await Delay(1);
        await FadeOut(1);
        _ = SetAnimatorState("GFX_TUCKED_IN", "Covered");
        await Delay(1);
        EnableObject("GFX_HOLE");
        await PlaySoundToEnd("SFX_ROOT_BURY");
        DisableObject("GFX_SHOVED_EARTH");
        await PlayCharacterAnimation("", Crouch);
        await FadeIn(1);
        await Delay(.5f);
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        await Delay(.5f);
        await Think("HOLE_REACT");
        DisableObject(Self);
        EnableObject("INT_HOLE3");
        FlagBoolSet("ROOT_PLANTED", true);
        CutsceneEnd();
        ReactDone();
    }
}
