namespace Lantern.Graphs;

/// <summary>The old man would know the inspector's step. When his round has begun he stops once and listens, and takes what he has heard for a sister.</summary>
public sealed class ep2_monsignor_event_first_step : Graph
{
    const string Monsignor = "Monsignorold";

    public ep2_monsignor_event_first_step() => OnUpdate(() => CanStop && Once("MONSIGNOR_HEARD_A_SISTER") ? TakeHimForASister() : Chain.Done);

    /// <summary>Only between two places: there his round waits for him. Whom he has caught he knows.</summary>
    static bool CanStop =>
        FlagBoolCheck("MONSIGNOR_PUZZLE_CONTINUES")
        && !FlagBoolCheck("VERARE_HAS_CAUGHT")
        && GameManager.Instance is { WaitingForFinishFade: false, Logic.CurrentState: LogicManager.LogicStates.Interactive }
        && GetCharacter(Monsignor)?.Get<PathAgent>() is { HasPath: true };

    async Chain TakeHimForASister()
    {
        var (errand, words) = (Errand, FindObject("FT_MONSIGNOR"));
        CutsceneStart();
        AbortMovement("Varaza");
        ToggleComponent<PathAgent>(GetCharacter(Monsignor), false);
        _ = PlayCharacterCustomAnimation(Monsignor, "Monsignorold-listening");
        await Delay(1.2f);
        await ShowFloatingText(words, "OLD_VERARE_HARK", 2);
        await Think("MONSIGNOR_KNOWS_STEPS");
        CutsceneEnd();
        // who goes on while he speaks is safe
        GoOnTo(errand);
        _ = PlayCharacterAnimation(Monsignor, Idle);
        await ShowFloatingText(words, "OLD_VERARE_TAKEN_IN", 3);
        ToggleComponent<PathAgent>(GetCharacter(Monsignor), true);
    }
}
