namespace Lantern.Graphs;

/// <summary>An area in which the old monsignor can notice the player, and what follows when he does.</summary>
public abstract class MonsignorsWatch : Graph
{
    public required SceneObject wp_left_the_room;

    /// <summary>Being led out is movement too, and is not to be caught a second time.</summary>
    protected static bool IsCaught => FlagBoolCheck("MONSIGNOR_CORRIDOR_HINT");

    protected async Chain Catch()
    {
        CutsceneStart();
        // first, since stopping his walk lets his round go on
        FlagBoolSet("MONSIGNOR_PUZZLE_CONTINUES", false);
        FlagBoolSet("MONSIGNOR_CORRIDOR_HINT", true);
        TurnOnIntruder();
        AbortMovement("Varaza");
        await PlayDialog("ep2_verare_discovers_durada");
        await MoveCharacter("Varaza", wp_left_the_room);
        CutsceneEnd();
        LoadRoom("ep2_monsignorCorridor", fadeOut: true);
    }

    void TurnOnIntruder()
    {
        AbortMovement("Monsignorold");
        HideFloatingText(FindObject("FT_MONSIGNOR"));
        StopSound("FX_CHR_MONSIGNOR_COUGH");
        _ = PlayCharacterAnimation("Monsignorold", Idle, Orientation.NormalRight);
        CharacterLookAt("Monsignorold", GetCharacter("Varaza"));
    }
}
