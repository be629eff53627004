/*
 * Plays the handover of the torch. The master's figure draws both people during it, so the real
 * player is hidden meanwhile and returns with the torch's animations. Only then are the four dish
 * hotspots enabled, which makes this the step before any dish can be lit.
 */
namespace Lantern.Graphs;

/// <summary>The master hands over the torch. His figure shows both of them meanwhile.</summary>
public sealed class ep0_stage_master_react : Graph
{
    public required SceneObject Chorus_Floating_Text;
    public float CHORUS_PHRASE_DURATION = 3.5f;

    public ep0_stage_master_react() => OnReact(TakeTorch);

    async Chain TakeTorch()
    {
        CutsceneStart();
        DeactivateParticleEmitter("SCN_TORCHPARTICLES_MASTER");
        var handover = SetState("SCN_MASTER", "master_give_torch");
        // Runs beside the handover, which is awaited next.
        _ = HidePlayer();
        await handover;
        _ = SetState("SCN_MASTER", "idle");
        ShowPlayerWithTorch();
        DisableObject("INT_MASTER");
        EnableObjects("INT_DISH_UP", "INT_DISH_DOWN", "INT_DISH_LEFT", "INT_DISH_RIGHT");
        await ShowFloatingText(Chorus_Floating_Text, "CHORUS_05", CHORUS_PHRASE_DURATION);
        await Delay(.5f);
        CutsceneEnd();
        ReactDone();
    }

    async Chain HidePlayer()
    {
        // The frame's wait gives the joint figure time to appear before the player goes, so he
        // doesn't blink out.
        await DelayFrame();
        var unknown = GetCharacter("Unknown");
        ToggleComponent<Animator>(unknown, false);
        DisableObject(unknown);
    }

    void ShowPlayerWithTorch()
    {
        var unknown = GetCharacter("Unknown");
        // Undoes both halves of HidePlayer before the new controller and pose are set.
        ToggleComponent<Animator>(unknown, true);
        EnableObject(unknown);
        ChangeAnimatorController("Unknown", "MovesWithTorch");
        CharacterLookAtDirection("Unknown", Left);
        _ = PlayCharacterCustomAnimation("Unknown", "IdleTorch");
    }
}
