/*
 * Opens the curtain in a cutscene in which hand, sound and cloth overlap, then exchanges the
 * room's objects so that the things behind it can be touched.
 */
namespace Lantern.Graphs;

/// <summary>He draws the curtain from a gramophone and a doll.</summary>
public sealed class ep3_bathroom_courtain_react : Graph
{
    public ep3_bathroom_courtain_react() => OnReact(Draw);

    async Chain Draw()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", PickPing);
        // Not awaited: the sound is stopped only after 8, while the scene goes on after 1.
        _ = Rattle();
        await Delay(1);
        _ = LetGo();
        await SetAnimatorState("gfx_Courtain", "CourtainOpen");
        // The open curtain is enabled before the moving one is disabled, so there is no moment
        // without a curtain.
        EnableObjects("CourtainFinished", "INT_GRAMOPHONE", "INT_WIG", "CMB_DOLL");
        DisableObjects("gfx_Courtain", "INT_COURTAIN");
        CutsceneEnd();
        ReactDone();
    }

    async Chain Rattle()
    {
        PlaySound("FX_CURTAIN");
        await Delay(8);
        StopSound("FX_CURTAIN", 1);
    }

    async Chain LetGo()
    {
        await Delay(1);
        await PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
    }
}
