namespace Lantern.Rooms;

// What moves in a room without being asked by a graph.
public abstract partial class RoomScene
{
    /// <summary>Once, as the room opens.</summary>
    protected ObjectBuilder AtFirst(float seconds, params Cue[] cues) => Add("", 0, 0).State("Idle", seconds, cues);

    /// <summary>Round and round, for as long as the room is open.</summary>
    protected void Always(float seconds, params Cue[] cues) => Add("", 0, 0).State("Idle", new Animation(seconds) { Cues = cues, Loops = true });

    /// <summary>Once, from the moment in which the player begins that movement.</summary>
    protected ObjectBuilder During(string move, float seconds, params Cue[] cues)
    {
        var prompter = Add("", 0, 0).State(move, seconds, cues);
        prompter.Object.Get<Animator>()!.Controller!.Add(new Transition("Idle", move) { When = _ => PlayerDoes(move) });
        return prompter;
    }

    static bool PlayerDoes(string move) =>
        GameManager.Instance.Logic?.PlayerCharacter.OrNull()?.Object.Get<Animator>() is { } player && player.CurrentState().Hash == player.HashOf(move);
}
