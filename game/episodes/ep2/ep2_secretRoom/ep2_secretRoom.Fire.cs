using System.Numerics;

namespace Lantern.Rooms;

// The burning, told by a red wall and a shadow on it. The times are seconds from the fall of the lantern, and keep step with the room's graph.
public sealed partial class ep2_secretRoom
{
    const float PyreX = 1200;
    const float PyreY = 750;

    /// <summary>Seconds into his first movement.</summary>
    const float LanternFalls = 1.1f;

    /// <summary>By then the flames stand higher than he does.</summary>
    const float Flare = .6f;

    /// <summary>The three moments in which the view is black, and the picture can change.</summary>
    const float FirstWords = 3;
    const float SecondWords = 6;
    const float Amen = 9;

    static readonly Mood firelit = new(0x0C0405, 0x6A1410, 0xE8702A, 0xFFE2A0, 0xC8322B, 0xFFD27A);
    static readonly Vector2 atMonsignor = new(EyeX + 70, EyeY + 24);
    static readonly Vector2 atUndertaker = new(EyeX + 180, EyeY);

    /// <summary>The room in the light of the fire, and his shadow in it. Neither is seen yet.</summary>
    Cue[] Firelight()
    {
        var wall = PictureGroup("", () =>
        {
            Mood = firelit;
            LightApse(.36f, .9f);
            Gleam(PyreX, 600, 1100, 900, .7f);
            Murk(PyreX, 600, 1300, .7f);
        });
        Cut[] shapes = [.. new[] { Pose.Idle with { Nod = -14 }, Pose.Praying, Pose.Praying with { Lean = 20, Nod = 40 } }.Select(ShapeOf)];
        var shadow = Paste(1590, Foot, shapes[0], 0, 1.35f).Flip().Cue;
        shadow.Looks(time =>
            shapes[
                time < FirstWords ? 0
                : time < SecondWords ? 1
                : 2
            ]
        );
        return
        [
            wall.Cue.Fades(time => Heat(time) * (.88f + .12f * Flicker(time))),
            shadow.Fades(time => time < Amen ? Heat(time) * .75f : 0).Grows(time => 1 + Math.Min(time, Amen) * .02f + .015f * Flicker(time)),
        ];

        static Cut ShapeOf(Pose pose) => People.Verare.Draw(pose).Silhouette();
    }

    void Blaze(Cue[] firelight, ObjectBuilder iris, ObjectBuilder monsignor)
    {
        Cut[] flames = [.. Enumerable.Range(0, 6).Select(Ep2Cellar.Flames)];
        var ashes = At(PyreX, PyreY, Ep2Cellar.Ashes()).Flat().Cue.Seen(Amen);
        var lantern = At(PyreX - 110, PyreY + 4, Items.Lantern(lit: false).Sized(.68f).Tipped(80)).Flat().Cue.Seen(.1f, fade: .05f);
        Cue[] cues =
        [
            .. firelight,
            ashes,
            monsignor.Cue.Vanishes(Flare),
            lantern,
            Sheaf(PyreX, PyreY + 14, 1.45f, 0),
            Sheaf(PyreX - 180, PyreY + 8, .42f, 2),
            Sheaf(PyreX + 180, PyreY + 4, .5f, 4),
            Particles(PyreX, PyreY - 260, Weather.Sparks(480)).Cue.Seen(.6f, Amen + 4),
            iris.Cue.Goes(time => Vector2.Lerp(atMonsignor, atUndertaker, Easing.Between(time, Amen + 4, Amen + 5))),
        ];
        Point(0, 0, "fire_and_eye")
            .NotSaved()
            .State("EyeTurns", .9f, [iris.Cue.Goes((0, EyeX, EyeY), (.9f, atMonsignor.X, atMonsignor.Y))])
            .State("Burns", Amen + 8, cues)
            .With(new FireAndEye_Component());

        Cue Sheaf(float x, float y, float size, int first) =>
            At(x, y, flames[0])
                .Flat()
                .Size(size)
                .Cue.Looks(time => Cue.InTurn(flames, time * 11 + first))
                .Grows(time => time < Amen ? Easing.Between(time, 0, Flare) : .22f * (1 - Easing.Between(time, Amen, Amen + 5)))
                .Seen(0, fade: .1f);
    }

    /// <summary>From 0 to 1: it flares up, and after the Amen it dies down.</summary>
    static float Heat(float time) => time < Amen ? Easing.Between(time, 0, 1.2f) : .5f * (1 - Easing.Between(time, Amen, Amen + 6));

    static float Flicker(float time) => MathF.Sin(time * 9) * MathF.Sin(time * 5.3f);
}
