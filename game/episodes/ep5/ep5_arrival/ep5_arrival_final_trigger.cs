namespace Lantern.Graphs;

/// <summary>They go up to the door together.</summary>
public sealed class ep5_arrival_final_trigger : Graph
{
    public required SceneObject FinalWaypoint;

    public ep5_arrival_final_trigger() => OnTrigger(enter: GoUp);

    async Chain GoUp(SceneObject who)
    {
        CutsceneStart();
        _ = MoveCharacter("Zizuvuraz", FinalWaypoint);
        _ = MoveCharacter("Rizadavu", FinalWaypoint);
        PlaySong("SILENCE", false);
        await Delay(4);
        LoadRoom("ep5_ending", true);
    }
}
