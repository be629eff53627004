/*
 * Walks him past Varaza, turns him left and plays the talk. Each of these steps is awaited, so the
 * credits load only when the talk is over.
 */
namespace Lantern.Graphs;

/// <summary>He finds Varaza, and the episode ends.</summary>
public sealed class ep7_veil_trigger_varaza_cts : VeilAreaGraph
{
    public required SceneObject RP_to_varaza;

    protected override async Chain Pass()
    {
        CutsceneStart();
        await MoveCharacter("Zizuvuraz", RP_to_varaza);
        await PlayCharacterAnimation("", Idle, Orientation.NormalLeft);
        await Delay(2.5f);
        await PlayDialog("ep7_varaza");
        LoadRoom("ep7_credits", fadeOut: false);
        StopSound("AMB_MAP", 3);
        StopSound("AMB_VEIL", 3);
    }
}
