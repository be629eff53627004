namespace Lantern.Rooms;

/// <summary>A room in which the chorus chants. It is one view wide: its words have a place in the room and must stay in sight.</summary>
public abstract class RiteRoom : ExtraRoom
{
    protected static readonly Pose bowed = Pose.Idle with { Lean = 20, Nod = 20 };
    protected static readonly Pose pointing = Pose.Reach with { Mouth = .7f };
    protected static readonly Pose raised = Pose.Idle with { Lean = -6, Nod = -18, NearHand = new(50, 110), FarHand = new(70, 100), Mouth = 1 };
    protected static readonly Pose hushing = Pose.Idle with { Nod = 6, NearHand = new(36, 24) };

    /// <summary>Stands still until a graph sets one of its gestures; each takes a second and is held.</summary>
    protected ObjectBuilder Chorus(float x, float y, string name, params ReadOnlySpan<(string State, Pose Gesture)> gestures)
    {
        var still = Ep0People.Chorus(Pose.Idle);
        var chorus = At(x, y, still, name).Tone(.02f).State("Waiting", 1, still);
        foreach (var (state, gesture) in gestures)
        {
            var (begun, held) = (Ep0People.Chorus(Pose.Mix(Pose.Idle, gesture, .5f)), Ep0People.Chorus(gesture));
            chorus.State(state, new Animation(1) { Frames = [still, begun, held, held, held, held], Cues = Accompany(gesture) });
        }
        return WithStates(chorus);
    }

    /// <summary>What else moves when the chorus makes that gesture.</summary>
    protected virtual Cue[] Accompany(Pose gesture) => [];

    /// <summary>Graphs set its animations as states; the first written is the one it begins with.</summary>
    protected static ObjectBuilder WithStates(ObjectBuilder thing) => thing.With(new ObjectStates { States = [.. thing.Animations.Keys] });
}
