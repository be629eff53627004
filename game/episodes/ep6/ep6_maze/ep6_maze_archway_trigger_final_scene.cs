/*
 * Plays the ending as soon as its trigger is entered. End takes control from the player, changes
 * the sounds, swaps the chasing monster for MonsterFinal, and goes by way of a slow fade and the
 * title to ep6_credits. Control is not handed back on the way.
 */
namespace Lantern.Graphs;

/// <summary>He has got away, as far as the maze goes.</summary>
public sealed class ep6_maze_archway_trigger_final_scene : Graph
{
    public float Delay_pre_finish = 3;
    public required SceneObject Breath_increasing;

    public ep6_maze_archway_trigger_final_scene() => OnTrigger(enter: _ => End());

    async Chain End()
    {
        CutsceneStart();
        AbortMovement();
        await Think("DECO_BRICK");
        ShowInventory(false);
        StopSound("AMB_MONSTER", 1);
        StopSound("SFX_MONSTER_BREATHE", 3);
        PlaySound("SFX_MONSTER_SCREAM", Breath_increasing);
        // Not awaited, so the lights fail during the six seconds of delay that follow.
        _ = SetAnimatorState("GFX_LIGHTS_FAIL", "Fail");
        await Delay(6);
        _ = PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        StopSound("AMB_MAZE_INNER");
        DisableObjects("GFX_MONSTER_FORE", "Monster(Clone)");
        EnableObject("MonsterFinal");
        await SetAnimatorState("MonsterFinal", "Monster_take");
        StopSound("AMB_MONSTER_TENSION", 3);
        await FadeOut(.017f);
        await Delay(Delay_pre_finish);
        await ShowTitleUI("MONSTER_WHISPER");
        LoadRoom("ep6_credits", false);
    }
}
