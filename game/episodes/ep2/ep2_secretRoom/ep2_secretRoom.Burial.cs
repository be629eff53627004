using System.Numerics;

namespace Lantern.Rooms;

// The last thing that Varaza sees: the night out of an open coffin, its lid, and the air holes, while somebody fills the grave.
public sealed partial class ep2_secretRoom
{
    const float LidMoves = .8f;
    const float LidIsShut = 1.5f;

    /// <summary>When the earth stops each of the holes: three shovels of it are heard.</summary>
    static readonly float[] stopped = [.7f, 2.3f, 3.8f, 2.5f, .9f];

    /// <summary>All of it is seen while the screen is dark.</summary>
    void FromWithin()
    {
        Vector2 middle = new(Scene.View / 2f, Scene.Height / 2f);
        var sky = OverTheDark("GFX_FROM_WITHIN", new Cut().Sky.Shape("-150,-340 150,-340 240,130 130,340 -130,340 -240,130"));
        var undertaker = OverTheDark("", People.Zuduzev.Draw(Pose.Idle with { Nod = 16 }).Sized(1.7f), black: true);
        var lid = OverTheDark("", new Cut().Box(-260, -360, 520, 720), black: true);
        ObjectBuilder[] holes = [.. stopped.Select((_, hole) => OverTheDark("", new Cut().Sky.Oval(hole * 60 - 120, 150 + hole % 2 * 60, 11)))];
        sky.State(
                "IsShut",
                2,
                [
                    sky.Cue.Seen(.05f, LidIsShut + .1f, .3f),
                    undertaker.Cue.Fades(time => time < LidIsShut ? 1 : 0).Goes(_ => middle + new Vector2(30, 330)),
                    lid
                        .Cue.Fades(time => time < LidIsShut + .1f ? 1 : 0)
                        .Goes(time => middle - new Vector2(520 * (1 - Easing.Between(time, LidMoves, LidIsShut)), 0)),
                    .. holes.Select(hole => hole.Cue.Fades(time => Easing.Between(time, LidIsShut + .1f, LidIsShut + .4f))),
                ]
            )
            .State("IsFilledIn", 4.5f, holes.Select((hole, i) => hole.Cue.Fades(time => 1 - Easing.Between(time, stopped[i], stopped[i] + .15f))));
    }
}
