/*
 * Ends the episode from an inspection: a thought, a scream, the MonsterFinal animation, a slow
 * fade and the credits. Turn runs beside the main chain, so he turns while the monster is already
 * coming.
 */
namespace Lantern.Graphs;

[Unplaced("The chase ends at the far wall; a second ending at the brick would cut it short.", Room = typeof(Rooms.ep6_maze))]
public sealed class ep6_maze_int_brick : Graph
{
    /// <summary>
    /// Zero unless set, and then the credits follow the fade at once.
    /// </summary>
    public float Delay_pre_finish;

    public ep6_maze_int_brick() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        StopSound("SFX_MONSTER_BREATHE", 2);
        await Think("DECO_BRICK");
        PlaySound("SFX_MONSTER_SCREAM");
        await Delay(.5f);
        _ = Turn();
        EnableObject("MonsterFinal");
        await SetAnimatorState("MonsterFinal", "Monster_take");
        await FadeOut(.017f);
        await Delay(Delay_pre_finish);
        LoadRoom("ep6_credits", fadeOut: false);
    }

    async Chain Turn()
    {
        StopSound("AMB_MAZE_INNER");
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        PlaySound("SFX_MONSTER_FANFARE_2");
    }
}
