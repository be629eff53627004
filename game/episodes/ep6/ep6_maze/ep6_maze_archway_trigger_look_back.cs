/*
 * Stages the monster's appearance in the archway. The trigger and the locked door both raise
 * LOOK_BACK_CTS, and LookBack answers it if enough has been seen. It drops the brick, lets
 * SeeMonster show the creature and waits for the thought; only then does it switch on
 * MonsterBehavior.
 */
namespace Lantern.Graphs;

/// <summary>A brick falls behind him, and he looks back. What he sees gives him until he has finished his thought.</summary>
public sealed class ep6_maze_archway_trigger_look_back : Graph
{
    public required SceneObject Brick;
    public required SceneObject Trigger_brick;
    public required SceneObject Monster;

    public ep6_maze_archway_trigger_look_back()
    {
        OnTrigger(enter: async _ => SendCustomEvent("LOOK_BACK_CTS", toAll: true));
        OnCustomEvent("LOOK_BACK_CTS", LookBack);
    }

    async Chain LookBack()
    {
        // The door counts alone, but clothes and gate count only together.
        var hasSearched = FlagBoolCheck("MAZE_DOOR_WATCHED") || AllFlags("MAZE_CLOTHES_WATCHED", "MAZE_GATE_WATCHED");
        // Once has to stand last: || stops at the first true condition, so an attempt that comes
        // too early does not use up the single run.
        if (!FlagBoolCheck("MAZE_NOTES_WATCHED") || !hasSearched || !Once("LOOK_BACK_CTS_ONCE"))
            return;
        CutsceneStart();
        AbortMovement();
        DisableObject(Self);
        EnableObject(Trigger_brick);
        EnableAllChildren("DECO_ARCHWAY_BRICK");
        ShowInventory(false);
        // Set here as well, because the scene may have been reached through clothes and gate
        // without the door.
        FlagBoolSet("MAZE_DOOR_WATCHED", true);
        FlagBoolSet("INVESTIGATE_SOUND_ARCHWAY", true);
        _ = SetAnimatorState("GFX_ARCHWAY_BRICK", "Falls");
        await Delay(.4f);
        await PlaySoundToEnd("SFX_BRICK_FALLS", Brick);
        await Delay(.8f);
        await SeeMonster();
        ShowInventory(false);
        CutsceneEnd();
        ToggleComponent<MonsterBehavior>(Monster, true);
    }

    async Chain SeeMonster()
    {
        PlaySound("SFX_MONSTER_FANFARE_1");
        PlaySound("SFX_MONSTER_BREATHE", loop: true);
        PlaySound("AMB_MONSTER_TENSION", loop: true);
        _ = SetAnimatorState("GFX_LIGHTS_FAIL", "Gutter");
        await Delay(.2f);
        DisableAllChildren("CLOTHES");
        DisableObjects("INT_DECO_ARCH", "INT_DECO_MACHINE", "INT_ARCHWAY_NOTES", "arch_door_right");
        EnableObject(Monster);
        EnableAllChildren(Monster);
        _ = PlayCharacterAnimation("", Idle, Orientation.NormalLeft);
        await Delay(.8f);
        await Think("LOOK_BACK_SURPRISE");
    }
}
