/*
 * Acts out four moments of the bedside dialogues, each started by a custom event. Every handler
 * opens a cutscene, plays its gestures and ends in GoOn, which closes the cutscene and lets the
 * dialogue continue. A new handler has to do the same, or the dialogue stays halted.
 */
namespace Lantern.Graphs;

/// <summary>The tin soldier is shown to the one, and handed to the other.</summary>
public sealed class ep6_bedroom_actor_mentor_tinsoldier_events : Graph
{
    public ep6_bedroom_actor_mentor_tinsoldier_events()
    {
        OnCustomEvent("DLG_MENTOR_CATCH_SOLDIER", HandOver);
        OnCustomEvent("DLG_MENTOR_ZIZUVURAZ_LOOK_RIGHT", TurnAway);
        OnCustomEvent("DLG_RIZADAVU_SHOW_IN", HoldOut);
        OnCustomEvent("DLG_RIZADAVU_SHOW_OUT", PutAway);
    }

    async Chain HandOver()
    {
        CutsceneStart();
        ShowDialogueFrame(false);
        CharacterLookAtDirection("", Left);
        // Started but not awaited yet, so that the old man reaches out .4 seconds into the giving;
        // it is awaited further down, before the dialogue goes on.
        var gives = PlayCharacterCustomAnimation("", "GivesMarine");
        await Delay(.4f);
        await SetAnimatorState("GFX_MENTOR", "take-tin-soldier");
        // The marine is hidden until now and must be enabled before his march is started.
        EnableObject("GFX_FORTIETH");
        _ = SetAnimatorState("GFX_FORTIETH", "FallsIn");
        await gives;
        GoOn();
    }

    async Chain TurnAway()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Idle, Orientation.UpRight);
        await Delay(.5f);
        GoOn();
    }

    async Chain HoldOut()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPing);
        // Rizadavu stays on his feet after this; PutAway seats him again.
        await SetAnimatorState("GFX_RIZADAVU_BEDROOM", "stand_up");
        await Delay(.2f);
        GoOn();
    }

    async Chain PutAway()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", PickPong);
        await Delay(.1f);
        await SetAnimatorState("GFX_RIZADAVU_BEDROOM", "sit_down");
        await Delay(.1f);
        GoOn();
    }

    static void GoOn()
    {
        CutsceneEnd();
        // Needed after HandOver, which hides the frame; the other three leave it alone.
        ShowDialogueFrame(true);
        DialogResume();
    }
}
