namespace Lantern.Graphs;

/// <summary>The rehearsal ends in two tableaux, and the titles follow.</summary>
public sealed class ep4_finalRoom_varazaChairNeedle_react : RehearsalGraph
{
    public ep4_finalRoom_varazaChairNeedle_react() => OnReact(Finish);

    async Chain Finish()
    {
        DisableObject(Self);
        CutsceneStart();
        CharacterLookAtDirection("rirevezerPlayer", Right);
        await SetAnimatorState("varaza-chair-IDLE", "AsksHowLong");
        await PlayCharacterCustomAnimation("rirevezerPlayer", "AimsNeedle");
        await Direct("COLDOPEN_PHRASE4");
        DisableObjects("trigger_chairAndVaraza", "varaza-chair-IDLE_foreground", "chair_foreground", "varaza-chair-IDLE");
        DestroyCharacter("rirevezerPlayer");
        EnableObjects("chair", "varaza-tunic", "rirevezer-tunic");
        _ = SetAnimatorState("varaza-tunic", "IsHooded");
        await ShowTableau("FX_HIT2", "rirevezer-tunic", "Dresses");
        await Direct("COLDOPEN_PHRASE5");
        DisableObject("rirevezer-tunic");
        EnableObjects("cult", "rirevezer-tunic-nail");
        await ShowTableau("FX_HITMETAL", "rirevezer-tunic-nail", "LowersNeedle");
        await Direct("COLDOPEN_PHRASE6");
        await PlaySoundToEnd("FX_NEEDLE_2");
        await Delay(0.2f);
        LoadRoom("ep4_opening", fadeOut: false);
    }

    async Chain ShowTableau([Names(Named.Sound)] string blow, [Names(Named.Here)] string actor, [Names(Named.State)] string business)
    {
        var acting = SetAnimatorState(actor, business);
        await FadeIn(0.3f);
        PlaySound(blow);
        await Delay(1);
        await acting;
    }
}
