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
        Paste(1710, 850, Ep2Town.FuneralWreath(), .03f, .95f).Prop!.Movable = true;
        Particles(960, 0, Weather.Rain(1920));
        Runs(new ep2_room_burialIntro_Component());
    }

    void Graveside()
    {
        Mass(.04f, "850,506 1040,506 1056,526 836,526");
        Paste(1020, 506, Tomb(Grave.Stone, 190), .2f, .56f);
        Mass(.44f, "1150,512 ~1200,480 ~1260,470 1350,524");
        Bystander(770, 520, Regulars.Varaza, Facing.Right, Pose.Idle with { Nod = 16 });
        Paste(1110, 520, Ep2Town.Vicar.Draw(Pose.Reading with { Holds = Held.Book }), .04f, .58f).Flip();
        Paste(1250, 522, Ep2Town.Sexton.Draw(Pose.Idle), .04f, .56f).Flip();
        Paste(1360, 532, (Ep2Town.Sexton with { Girth = .8f, Stoop = 4, Height = 430 }).Draw(Pose.Idle), .04f, .56f).Flip();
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
