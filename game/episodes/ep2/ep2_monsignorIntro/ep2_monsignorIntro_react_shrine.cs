/*
 * Takes him from the ready shrine to the strokes, setting the count to 4, from which the punishing
 * reaction starts. The scene is rearranged while the screen is black.
 */
namespace Lantern.Graphs;

/// <summary>He kneels before the shrine, and does not get up again.</summary>
public sealed class ep2_monsignorIntro_react_shrine : Graph
{
    public ep2_monsignorIntro_react_shrine() => OnReact(Kneel);

    async Chain Kneel()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("MonsignorNoClothes", "KneelsDown");
        await FadeOut(0.3f);
        await ShowTitleUI("INTRO_PRAYER_4");
        FlagNumberSet("INTRO_PRAYER_EP2", 4);
        DisableObjects("INT_SHRINE", "INT_PENANCE_CROWS", "INT_PENANCE_BELL", "gfx_whip_ready");
        // He stays on his knees from here, so his path agent is switched off.
        ToggleComponent<PathAgent>(GetCharacter("MonsignorNoClothes"), false);
        _ = PlayCharacterCustomAnimation("MonsignorNoClothes", "PunishingIdle");
        EnableObject("INT_MONSIGNORPUNISHING");
        await FadeIn(0.3f);
        CutsceneEnd();
        ReactDone();
    }
}
