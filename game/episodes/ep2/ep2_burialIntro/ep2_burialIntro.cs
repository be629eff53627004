namespace Lantern.Rooms;

/// <summary>Four men on a bare hill in the rain, and below them sixty-one crows in rows, like a full house. Nobody is played here.</summary>
public sealed class ep2_burialIntro : RoomScene
{
    static readonly int[] crowsInRow = [19, 17, 14, 11];

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Mist;
        Depth(back: 500, far: .56f, near: 1, tone: .08f);
        Heavens(1000, 480, .5f, .98f);
        Billows(.5f, "-60,-60 1980,-60 1980,250 1700,200 1480,90 1200,30 800,40 500,130 200,260 -60,300", low: .7f, puff: 56);
        Billows(.3f, "-60,-60 1980,-60 1980,110 1700,50 1400,-40 600,-40 300,70 -60,150", low: .46f, puff: 46);
        Paste(1520, 560, Church().Silhouette(), .68f, .5f);
        Hill(.74f, "0,540 ~500,560 ~1400,540 1920,500");
        Fog(460, 620, .7f);
        Mass(.6f, "-9,640 ~400,570 ~760,506 ~1200,500 ~1600,560 1929,600 1929,1090 -9,1090", low: .7f);
        Paste(220, 616, Tree(520, 6, .5f, 6, .3f).Leaning(.3f), .1f, 1.15f);
        Graveside();
        Murk(980, 440, 1400, .6f);
        Mass(.03f, "-9,800 ~400,846 ~900,862 ~1500,846 1929,790 1929,1090 -9,1090");

        Crows();
        Wreath();
        Particles(960, 0, Weather.Rain(1920));
        Runs(new ep2_room_burialIntro_Component());
    }

    void Graveside()
    {
        Mass(.04f, "850,506 1040,506 1056,526 836,526");
        // clear of the spade
        Paste(896, 506, Tomb(Grave.Stone, 190), .2f, .56f);
        Bystander(770, 520, Regulars.Varaza, Facing.Right, Pose.Idle with { Nod = 16 });
        Paste(680, 526, Ep2Town.Vicar.Draw(Pose.Reading with { Holds = Held.Book }), .04f, .58f);
        FillingIn();
        Paste(1370, 532, (Ep2Town.Sexton with { Girth = .8f, Stoop = 4, Height = 430 }).Draw(Pose.Idle), .04f, .56f).Flip();
    }

    /// <summary>One of the two fills the grave while he reports; the heap goes down, and a mound comes up.</summary>
    void FillingIn()
    {
        const float Filled = 50;
        const float Stroke = 2.6f;
        var heap = Paste(1250, 520, new Cut().Shape("-100,-4 ~-54,34 ~10,50 ~70,26 110,-8"), .44f);
        var mound = Paste(945, 522, new Cut().Shape("-96,0 ~-50,26 ~30,28 96,0"), .3f);
        var (stands, man) = (Ep2Town.Sexton.Draw(Pose.Idle), Ep2Town.Sexton with { Held = Held.None });
        var poses = Ep2Moves.Digging[0].Poses;
        Cut[] digs = [.. Enumerable.Range(0, 16).Select(i => man.Draw(Pose.Mix(poses[i / 4], poses[(i / 4 + 1) % 4], i % 4 / 4f)))];
        var digger = Paste(1150, 524, stands, .04f, .56f).Flip();
        var filled = 0f;
        Point(1150, 524, "grave")
            .State("Idle", Filled, [digger.Cue.Looks(Digs), heap.Cue.Grows(time => 1 - .7f * (filled = time / Filled)), mound.Cue.Grows(time => time / Filled)])
            .State("Filled", 2, [digger.Cue.Looks(_ => stands), heap.Cue.Grows(time => 1 - .7f * Done(time)), mound.Cue.Grows(Done)]);

        Cut Digs(float time) => time > Filled - 1 ? stands : digs[(int)(time % Stroke / Stroke * digs.Length)];

        // from wherever he was, however fast one reads
        float Done(float time) => float.Lerp(filled, 1, Easing.Between(time, 0, 2));
    }

    /// <summary>Its ribbon hangs the wrong way round, until the wind turns it while he reads it out.</summary>
    void Wreath()
    {
        const float Turns = 1.8f;
        Paste(1710, 850, Ep2Town.FuneralWreath(), .03f, .95f).Prop!.Movable = true;
        var (behind, words) = (Paste(1710, 850, Ep2Town.WreathRibbon(""), .03f, .95f), Paste(1710, 850, Ep2Town.WreathRibbon("And then?"), .03f, .95f));
        Point(1710, 850, "wreath")
            .State("Idle", .1f, [behind.Cue.Widens(_ => 1), words.Cue.Widens(_ => 0)])
            .State("RibbonTurns", 4, [behind.Cue.Widens(time => MathF.Max(0, Side(time))), words.Cue.Widens(time => MathF.Max(0, -Side(time)))]);

        // from 1 to -1, with a flutter before it gives way
        static float Side(float time) => MathF.Cos(MathF.PI * Easing.Between(time, Turns, Turns + .7f)) * (time < Turns ? .9f + .1f * MathF.Cos(time * 9) : 1);
    }

    /// <summary>They face the grave until the graph turns them round; the nearest row is the last.</summary>
    void Crows()
    {
        var crows = crowsInRow.SelectMany(Row).ToArray();
        Point(860, 700, "crows")
            .State("Idle", .1f, crows.Select(crow => crow.Paper.Cue.Mirrored(_ => crow.Aside > 0)))
            .State("TurnRound", 5, crows.Select(crow => crow.Paper.Cue.Mirrored(time => crow.Aside > 0 != time > crow.Turns)));
    }

    IEnumerable<(ObjectBuilder Paper, float Aside, float Turns)> Row(int count, int row)
    {
        for (var seat = 0; seat < count; seat++)
        {
            var aside = seat / (count - 1f) * 2 - 1;
            var (x, y) = (860 + aside * (480 + row * 60), 580 + row * (52 + row * 14) + aside * aside * (30 - row * 16));
            var crow = Paste(x, y, Crow(), .22f - row * .07f, .66f + row * row * .06f + row * .24f + seat % 3 * .04f);
            yield return (crow, aside, row * .8f + MathF.Abs(aside));
        }
    }
}
