/*
 * Builds the set for the awakening memory: the works with two talking figures, and over them three
 * full pictures, four rows of the audience and a cue of opening eyes. Build paints the works and
 * the figures straight into the room, and makes the rest as hidden groups which it hands to the
 * memory component. That graph shows them later through those fields, and starts the eyes by the
 * name GFX_ONLOOKERS and its state Open. The painters are given to PictureGroup as methods, so
 * each sets its own mood for its own picture.
 */
namespace Lantern.Rooms;

/// <summary>A memory: Varaza wakes in the machinery under the stage. Then the reader's chair, the rows of crows, and the sign of the bird.</summary>
public sealed class ep8_f3Awakening : Ep8Film
{
    /// <summary>
    /// The 1920 by 1080 frame with 9 or 10 to spare on each side, so that no edge shows.
    /// </summary>
    const string Everything = "-9,-9 1929,-9 1929,1090 -9,1090";

    protected override void Build()
    {
        PaintWorks();
        var (waking, showing) = (Pose.SittingOnFloor, Pose.Talk with { Mouth = 0 });
        // The second pose is made from the first with only lean, nod and hand changed, so the mix
        // between them moves just these.
        Stirs(760, People.Varaza, 1.1f, waking, waking with { Lean = -4, Nod = -16, NearHand = new(60, -96) }).Speaks("Varaza");
        Stirs(1220, People.Rirevezer, 1.05f, showing, showing with { Lean = -6, NearHand = new(112, 34) }).Flip().Speaks("Rirevezer", Regulars.Rirevezer.Voice);

        // each of these covers all before it
        var chair = PictureGroup("awakening_chair", PaintChair).NotSaved().Hidden();
        var mist = PictureGroup("awakening_mist", PaintMist).NotSaved().Hidden();
        var memory = new ep8_f3Awakening_Component
        {
            INTERLUDE = chair,
            MIST = mist,
            FOG1 = Row(1),
            FOG2 = Row(2),
            FOG3 = Row(3),
            FOG4 = Row(4),
            SIGN = PictureGroup("awakening_sign", PaintSign).NotSaved().Hidden(),
            ParticleSystem = Particles(960, 400, Weather.Motes(1400, 700)),
        };
        Onlookers();
        Runs(memory);
    }

    /// <summary>To and fro between two poses, as somebody does who talks for a while.</summary>
    ObjectBuilder Stirs(float x, Figure who, float size, Pose from, Pose to)
    {
        // Nine drawings made beforehand, mixed at 0/8, 1/8 and so on to 8/8, so that none has to
        // be drawn while the loop runs.
        Cut[] steps = [.. Enumerable.Range(0, 9).Select(step => who.Draw(Pose.Mix(from, to, step / 8f)))];
        var figure = Paste(x, 780, steps[0], .05f, size);
        // The cosine runs smoothly there and back in seven seconds: drawing 0 at 0 s, 4 at 1.75 s,
        // 8 at 3.5 s, and 0 again at 7 s. The factor 8.9 lets the last drawing be reached but
        // keeps the index below 9.
        Always(7, figure.Cue.Looks(time => steps[(int)(8.9f * (.5f - .5f * MathF.Cos(time * MathF.Tau / 7)))]));
        return figure;
    }

    /// <summary>
    /// A higher number is a nearer row: lower, larger, darker and with fewer seats. Row 1 hangs at
    /// 432 with 15 seats, size 1.2 and tone .47; row 4 at 1092 with 6 seats, size 2.7 and tone .02.
    /// The group is the object the graph gets, and the row is the child it switches on and off.
    /// </summary>
    ObjectBuilder Row(int number) =>
        Group(
                $"awakening_fog{number}",
                Hang(960, 300 + number * 110 + number * number * 22, Ep8Auditorium.Row(18 - number * 3, number), $"awakening_row{number}")
                    .Size(.7f + number * .5f)
                    .Tone(.62f - number * .15f)
                    .NotSaved()
            )
            .Hidden();

    /// <summary>In the dark between the pictures the audience opens its eyes, one row after another.</summary>
    void Onlookers()
    {
        // From row 0 to row 3 the eyes grow in number, 5, 7, 9, 11, and shrink in size, from 1.5
        // to .75, as the rows recede.
        var rows = Enumerable.Range(0, 4).Select(row => (Row: row, Eyes: OverTheDark("", Ep8Auditorium.Eyes(5 + row * 2, 1.5f - row * .25f)))).ToArray();
        // Rows stand at heights 840, 670, 500 and 330 and open at 1, 1.9, 2.8 and 3.7 seconds. All
        // close by 5.3, just inside the state's 5.4. ShowSign waits by these numbers, so change
        // them together.
        Point(0, 0, "GFX_ONLOOKERS")
            .State("Open", 5.4f, [.. rows.Select(each => each.Eyes.Cue.Goes(_ => new(960, 840 - each.Row * 170)).Seen(1 + each.Row * .9f, 5.3f, fade: .1f))]);
    }

    void PaintWorks()
    {
        Mood = Moods.Ember;
        Glare = 0;
        Backlight(1000, 460, 1150);
        foreach (var (x, y, teeth, size) in new[] { (960, 380, 64, 1.5f), (480, 640, 40, 1.2f), (1480, 620, 48, 1.2f) })
            Paste(x, y, Wheel(teeth, 7), .58f, size);
        foreach (var x in new[] { 640, 820, 1000 })
            Ray($"{x + 260},60 {x + 300},60 {x + 60},780 {x - 70},780", .5f, .2f, warm: true);
        Paste(
            1500,
            250,
            Ep8Rigging.Flown(
                new Cut()
                    .Oval(-50, 0, 50, 28)
                    .Oval(10, 18, 54, 40)
                    .Oval(60, 0, 50, 26)
                    .Fuse()
                    .Repeat(6, (cut, i) => cut.Line(3, (i * 26 - 60, -44), (i * 26 - 72, -84))),
                80
            ),
            .2f
        );
        Mass(.03f, "-9,-9 1929,-9 1929,70 -9,70");
        Mass(.3f, "-9,764 1929,764 1929,800 -9,800", low: .2f);
        Mass(.02f, "-9,800 1929,800 1929,1090 -9,1090");
        Paste(1040, 770, new Cut().Box(-4, 0, 8, 110).Box(-30, 0, 60, 10), .06f);
        // A wheel turns 6 degrees a second times its speed, so in the 60 seconds of the loop each
        // makes a whole number of turns (1, -1 and 6) and starts again without a jump. Another
        // speed should be whole too.
        Always(
            60,
            TurningWheel(190, 330, Wheel(64, 6), 1.4f, 1),
            TurningWheel(1800, 500, Wheel(48, 5), 1.4f, -1),
            TurningWheel(1040, 660, Wheel(12, 4), .8f, 6)
        );
    }

    /// <summary>Painted inside the frame and moved to its place: what is painted beyond the edge is cut off, and the cut would turn into view.</summary>
    Cue TurningWheel(float x, float y, Cut wheel, float size, float speed) =>
        Paste(Math.Clamp(x, 330, 1660), y, wheel, .05f, size).Cue.Goes(_ => new(x, y)).Turns(time => time * 6 * speed);

    void PaintChair()
    {
        Mood = Moods.Tallow;
        // Fills the whole frame first, so that nothing of the works shows behind the chair.
        Mass(.03f, Everything);
        Ray("900,-9 1020,-9 1400,860 ~960,940 520,860", .8f, .45f, warm: true);
        Gleam(960, 860, 860, 150, .9f, warm: true);
        // Same chair and same size as the one pasted next, which has to come after it to stand on
        // its shadow.
        Shadow(960, 868, Theatre.ReadersChair(), 1.7f, -.26f, lean: .3f);
        Paste(960, 870, Theatre.ReadersChair(), .04f, 1.7f);
    }

    void PaintMist()
    {
        Mood = Moods.Mist;
        Mass(.5f, Everything, low: 1);
        Gleam(960, 300, 1400, 700, .9f);
        Mass(.2f, "-9,400 1929,400 1929,1090 -9,1090", low: .02f);
        Paste(960, 60, Ep8Rigging.Flown(Ep8Child.Lantern().Unlit().Raised(20)), .3f, 1.2f);
    }

    void PaintSign()
    {
        Mood = Moods.Ember;
        Mass(.02f, Everything);
        Gleam(960, 520, 1300, 1100, .4f, warm: true);
        Paste(960, 520, Carvings.Wreath(28, _ => Ep8GreatBird.Plume(220).Raised(270)).Flame.Ring(0, 0, 262, 6), .04f);
        Paste(960, 520, new Cut().Flame.Inlay(Carvings.OldSign(Ep8Stagecraft.Bird)), .04f, 3.8f);
    }
}
