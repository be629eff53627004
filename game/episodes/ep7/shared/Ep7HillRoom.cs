namespace Lantern.Rooms;

/// <summary>What the rooms out on the hills have in common.</summary>
public abstract class Ep7HillRoom : RoomScene
{
    /// <summary>Seen in "Idle", which is short because a room waits for it; "FlyAway" carries it so far aside.</summary>
    protected ObjectBuilder Ribbon(float x, float y, string name, float away)
    {
        var (ribbon, nothing) = (Ep7Moor.Ribbon(), new Cut());
        Cut[] flutter = [.. Enumerable.Range(0, 4).Select(frame => Ep7Moor.Ribbon(frame / 4f))];
        return Hang(x, y, ribbon, name)
            .State("Idle", .1f, ribbon)
            .State("None", .1f, nothing)
            .State("Disabled", .1f, nothing)
            .Moves("FlyAway", 2, away, -180, false, [.. Enumerable.Range(0, 16).Select(frame => flutter[frame % 4])]);
    }

    /// <summary>A named thing of its own tone and size, whatever the depth.</summary>
    protected ObjectBuilder Piece(float x, float y, Cut cut, string name, float tone = .06f) => Hang(x, y, cut, name).TrueSize().Tone(tone);

    /// <summary>Light that is not seen until a cue fades it in.</summary>
    protected ObjectBuilder Shimmer(float x, float y, Cut cut, string name)
    {
        var light = Piece(x, y, cut, name).NotSaved();
        (light.Prop!.Opacity, light.Prop.Edge) = (0, 0);
        return light;
    }

    /// <summary>A look at a wicker man, which counts towards having seen all four.</summary>
    protected static ObjectBuilder Wicker(ObjectBuilder man, string statistic) =>
        man.Hotspot().With(new QEV_stat_on_inspect_parapel_Component { StatName = statistic, Value = true });

    /// <summary>A sound that is heard in the state "Active"; it begins in the first of the two.</summary>
    protected ObjectBuilder Switch(float x, float y, string name, string sound, string first, string second) =>
        Point(x, y, name)
            .State("Active", new Animation(3) { Loops = true })
            .Sounds("Active", .1f, sound)
            .State("Inactive", new Animation(.1f))
            .With(new ObjectStates { States = [first, second] });
}
