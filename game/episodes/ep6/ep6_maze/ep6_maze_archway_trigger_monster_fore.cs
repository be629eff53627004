namespace Lantern.Graphs;

/// <summary>He is past the lantern. From now on its eyes are before him whenever it is dark.</summary>
public sealed class ep6_maze_archway_trigger_monster_fore : Graph
{
    public required SceneObject MonsterFore;
    public required SceneObject trg_final_scene;

    public ep6_maze_archway_trigger_monster_fore() => OnTriggerOnce(Lurk);

    async Chain Lurk()
    {
        EnableObject(trg_final_scene);
        _ = SetAnimatorState(MonsterFore, "ForeLurk");
    }
}
