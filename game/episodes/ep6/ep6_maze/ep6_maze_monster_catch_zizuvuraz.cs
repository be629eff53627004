/*
 * Answers two events of the chase. At the lantern only the monster's animation changes; a catch
 * halts both figures and leads through scream and title to the credits.
 */
namespace Lantern.Graphs;

/// <summary>He was too slow. At the lantern the monster only stretches out its arms.</summary>
public sealed class ep6_maze_monster_catch_zizuvuraz : Graph
{
    public float Shown_Monster_Duration = 2;

    public ep6_maze_monster_catch_zizuvuraz()
    {
        OnCustomEvent("ZIZUVURAZ_CATCHED", Catch);
        OnCustomEvent("MONSTER_AT_LANTERN", () => SetAnimatorState("Monster(Clone)", "Stopping"));
    }

    async Chain Catch()
    {
        // Lets the ending start only once, even if the event is raised again.
        if (!Once("MONSTER_CAUGHT_ZIZUVURAZ"))
            return;
        CutsceneStart();
        AbortMovement("Monster");
        AbortMovement();
        CharacterLookAt("", "Monster(Clone)");
        StopSound("SFX_MONSTER_BREATHE");
        // Runs beside the scream: the monster stays visible for Shown_Monster_Duration before the
        // fade begins.
        _ = GoDark();
        await PlaySoundToEnd("SFX_MONSTER_SCREAM");
        await ShowTitleUI("MONSTER_WHISPER");
        LoadRoom("ep6_credits", false);
    }

    async Chain GoDark()
    {
        _ = SetAnimatorState("Monster(Clone)", "Stopping");
        await Delay(Shown_Monster_Duration);
        _ = FadeOut(.017f);
    }
}
