/*
 * Builds a small stage between two figures and hangs pictures in its opening, to be shown by name.
 * Build calls Place for each picture, which makes a group named PLACE_ plus the name, with the
 * states Appear and Leave. The graph ep6_room_Hypnosis plays these states, so the names must agree
 * there. Moving things come from helpers that return a thing with its cue, and Place runs the cue
 * while the picture is up.
 */
namespace Lantern.Rooms;

/// <summary>Between the sleeper and his friend a stage has opened in the dark, and each place of which he speaks is set on it.</summary>
public sealed partial class ep6_hypnosis : Ep6SeanceRoom
{
    const string Opening = "440,60 1480,60 1480,700 440,700";

    /// <summary>Longer than anybody stays in one place.</summary>
    const float Stay = 900;

    protected override void Build()
    {
        Mood = Moods.Midnight;
        Depth(back: 740, far: .86f, near: .96f, tone: .06f);
        Glare = 0;
        Backlight(960, 400, 1100, .14f);
        Paving(Ground.Boards, "-9,740 1929,740 1929,1090 -9,1090", .4f, .14f);
        Mass(.2f, "40,740 40,400 ~90,280 ~220,220 ~350,280 400,400 400,740", low: .62f, Cover.Planks);
        Mass(.2f, "1520,740 1520,400 ~1570,280 ~1700,220 ~1830,280 1880,400 1880,740", low: .62f, Cover.Planks);
        Gleam(230, 600, 520, 600, .4f);
        Gleam(1660, 580, 520, 600, .4f, warm: true);
        Ray("440,740 1480,740 1760,900 160,900", .24f, 0);
        Paste(960, 700, new Cut().Put(Folds(1040, 640)), .1f);

        Place("SEAGULLS", Cliff, () => [Dangling(1130, 150), Dangling(1260, 270), Dangling(1350, 120)]);
        Place("SHORE", Shingle, () => [Stagehand()]);
        ObjectBuilder? tree = null;
        // Place calls the cast function before it returns, so tree is set by the time TreeFalls is
        // built.
        Place("FOREST", Wood, () => [Upright(tree = Paste(800, 620, Ep6Flats.Spruce(), .02f, .9f))]).State("TreeFalls", 30, [tree!.Cue.Turns(Falls)]);
        Place("SILENCE", Clearing);
        Place("FOG", Lake);
        Place("WATERFALL", Waterfall);
        Place("TUNNEL", Cellars);
        Place("SEA_CAVE", Cave);
        Place("PIANO", Bridge);
        Place("PIT", UnderTheBoards, () => [Reader()]);
        Place("CRIATURE", Prompter);
        Proscenium();

        Sitter(220, 812, Asleep);
        Friend(1710, 812, Pose.Idle with { Holds = Ep6Flats.Taper, NearHand = new(90, -50) });
        Runs(new ep6_room_Hypnosis_Component(), new ep6_hypnosis_secret_Component());
    }

    void Proscenium()
    {
        Lattice(410, 720, Ep6Flats.Leg());
        Lattice(1510, 720, Ep6Flats.Leg()).Flip();
        Lattice(960, 30, Ep6Flats.Border());
        Lattice(960, 740, new Cut().Box(-570, 0, 1140, 44).Flame.Repeat(11, (rim, i) => rim.Oval(i * 100 - 500, 26, 7)));
    }

    /// <param name="cast">What moves in it.</param>
    ObjectBuilder Place(string name, Action paint, Func<(ObjectBuilder Thing, Cue Part)[]>? cast = null)
    {
        var place = PictureGroup("PLACE_" + name, () => Inset(960, 380, 0, Opening, paint), new(440, 60, 1480, 700)).NotSaved();
        var moving = cast?.Invoke() ?? [];
        // Cast members are pasted outside the painted inset, so each needs the group's fades too,
        // or it would stay on the empty stage.
        ObjectBuilder[] all = [place, .. moving.Select(member => member.Thing)];
        place.State("Appear", Stay, [.. all.Select(thing => thing.Cue.Seen(0, fade: 1.5f)), .. moving.Select(member => member.Part)]);
        place.State("Leave", 1, all.Select(thing => thing.Cue.Seen(-2, 1, 1)));
        return place;
    }

    /// <summary>
    /// Turning it to zero during Appear sets the tree up again after an earlier fall.
    /// </summary>
    static (ObjectBuilder, Cue) Upright(ObjectBuilder tree) => (tree, tree.Cue.Turns(_ => 0));

    /// <summary>It cracks, leans and is down with the sound, and rocks once.</summary>
    static float Falls(float time)
    {
        // The cube starts it slowly: at 1.25 seconds down is .5 and the angle -10.5, at 2.2
        // seconds the full -84. The dying sine then lifts it by less than 3 degrees.
        var down = Math.Clamp((time - .3f) / 1.9f, 0, 1);
        return -84 * down * down * down + (time > 2.2f ? 5 * MathF.Sin((time - 2.2f) * 12) * MathF.Exp(-(time - 2.2f) * 5) : 0);
    }

    (ObjectBuilder, Cue) Dangling(float x, float drop)
    {
        var gull = Paste(x, 62, Ep6Flats.OnString(Ep6Landmarks.Gull(), drop), .1f);
        // The root of drop slows long strings as in a pendulum: 120 swings in about 3.1 seconds,
        // 270 in about 4.7.
        return (gull, gull.Cue.Turns(time => 7 * MathF.Sin(time * 22 / MathF.Sqrt(drop))));
    }

    (ObjectBuilder, Cue) Stagehand()
    {
        var figure = new Figure
        {
            Hat = Hat.Cap,
            Skirt = 30,
            Marks = Marks.Apron,
        };
        Cut[] turns =
        [
            .. new Joint[] { new(110, -30), new(126, -56), new(104, -80), new(84, -56) }.Select(hand =>
                figure.Draw(Pose.Reach with { Lean = 16, NearHand = hand })
            ),
        ];
        var man = Paste(560, 690, turns[0], .03f, .74f);
        return (man, man.Cue.Cycles(3, turns));
    }

    (ObjectBuilder, Cue) Reader()
    {
        Cut[] steps =
        [
            .. Enumerable.Range(0, 4).Select(i => People.Varaza.Draw(Pose.Walk(i / 4f) with { Nod = 13, NearHand = new(64, -52), Holds = Held.Book })),
        ];
        var man = Paste(960, 330, steps[0], .03f, .5f);
        // He paces between x 680 and 1240, there and back in 16 seconds. He starts at 820 going
        // right, turns at 6 seconds when the remainder wraps to 0, and is mirrored below 560,
        // where x falls.
        return (
            man,
            man.Cue.Cycles(3, steps).Goes(time => new(680 + MathF.Abs((time * 70 + 700) % 1120 - 560), 330)).Mirrored(time => (time * 70 + 700) % 1120 < 560)
        );
    }
}
