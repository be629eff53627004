namespace Lantern.Graphs;

/// <summary>Whoever tries to get past him without paying is held back.</summary>
public sealed class ep5_darkstreet_trigger_past_sinisterman : Graph
{
    public required SceneObject BeforeHim;

    public ep5_darkstreet_trigger_past_sinisterman() => OnTrigger(enter: _ => HoldBack());

    async Chain HoldBack()
    {
        if (!FlagBoolCheck("SINISTERMAN_DEMAND_EYE") || FlagBoolCheck("SINISTERMAN_CTS_DONE"))
            return;
        CutsceneStart();
        AbortMovement();
        _ = PlayCharacterCustomAnimation("SinisterMan", "Insists");
        await Think("SINISTERMAN_IN_THE_WAY");
        await MoveCharacter("", BeforeHim);
        CharacterLookAtDirection("", Right);
        CutsceneEnd();
    }
}
