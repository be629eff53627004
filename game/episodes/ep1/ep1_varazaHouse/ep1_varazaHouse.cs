namespace Lantern.Rooms;

/// <summary>A man reads a letter between a small fire and a great wet window, walled in by his own reports.</summary>
public sealed class ep1_varazaHouse : RoomScene
{
    public override IReadOnlyList<CharacterTemplate> Cast => [Ep1Cast.reader];

    protected override void Build()
    {
        Mood = Moods.Rafters;
        Depth(back: 700, far: .84f, near: 1, vanishing: 1100, tone: .1f);
        Outside(Moods.Moonlight, WetTown);
        Walls();

        Stand(400, Fireplace().Unlit()).Size(1.25f).Tone(.06f);
        Paste(300, 414, Books(3), .08f, .8f);
        Paste(520, 414, Candelabra().Muted(), .08f, .7f);
        Paste(80, 760, Ep1Lodgings.Reports(800, .14f, 2), .03f);
        Paste(1500, 716, Ep1Lodgings.Reports(760, -.2f, 5), .05f, .95f);
        Paste(1380, 724, Ep1Lodgings.Reports(250, -.05f, 3), .04f, .9f);
        Ray("1650,700 1810,700 1900,900 1500,900", .5f, 0, warm: true);
        Paste(1730, 700, DoorAjar(200, 470), .08f, .84f);
        Front(130, 1130, Armchair()).Size(1.5f);
        Walk = "560,712 1280,712 1300,740 1600,740 1640,712 1800,712 1800,835 560,835";

        Always(
            1,
            Stand(400, Blaze()).Size(1.25f).Cue.Cycles(8, [.. Enumerable.Range(1, 8).Select(Blaze)]),
            Paste(1005, 600, Rain(550, 540), .5f).Cue.Cycles(10, [.. Enumerable.Range(0, 4).Select(seed => Rain(550, 540, seed))])
        );

        // all pages but the last; and somebody on the sill has seen it
        var flare = Stand(400, Blaze(3)).Size(1.9f).Cue.Seen(1.3f, 5.5f, .5f).Cycles(8, Blaze(3), Blaze(5), Blaze(8));
        During("ThrowLetter", 9, [flare, .. Enumerable.Range(0, 3).Select(Burnt), .. Enumerable.Range(0, 7).Select(Spark)]);
        During("HandsWaistLeft", 3600, new Flock(this).Lands(1.6f, (.2f, 1230, 290), (1, 1170, 598)));

        Spawn<ep1_opening>(1170, 800);
        Runs(
            new ep1_varazaHouse_Component
            {
                Spawnpoints = Spawns,
                wp_window = Point(980, 730),
                wp_fireplace = Point(650, 770),
                wp_door = Point(1730, 716),
            }
        );
    }

    void WetTown()
    {
        Heavens(1080, 560, .5f, .92f);
        Paste(1190, 560, Church().Muted(), .68f, .52f);
        foreach (var (i, x) in new[] { 730, 840, 950, 1060, 1300, 1410 }.Index())
            Paste(x, 640, House(280, 420 + i * 97 % 220, i + 2, i % 2 == 0 ? 0 : 1).Unlit(), .64f - i % 2 * .06f, .42f);
        Fog(440, 680, .7f);
    }

    void Walls()
    {
        Picture.Light = new(400, 620);
        Frame(.2f, 700, "720,600 720,130 ~880,62 ~1080,44 ~1280,62 1440,130 1440,600");
        Paste(1080, 600, Ep1Lodgings.Glazing(), .08f);
        Paving(Ground.Boards, "0,700 1920,700 1920,1080 0,1080", .42f, .24f, turn: 90);
        Mass(.2f, "110,-9 690,-9 690,704 110,704", low: .8f, Cover.Stripes);
        Shadow(500, 420, Candelabra(), 2.2f, 2.4f, lean: .1f, depth: .6f);
        Gleam(400, 560, 900, 700, .4f, warm: true);
        Gleam(480, 760, 1000, 220, .9f, warm: true);
        Outside(Moods.Moonlight, () => Ray("760,716 1400,716 1600,900 620,900", .4f, 0));
        Murk(820, 500, 1400, .7f);
    }

    Cue Burnt(int page) =>
        Hang(500, 450, Items.Page())
            .Tone(0)
            .Cue.Seen(.55f, 2 + page * .25f, .2f)
            .Goes((.55f, 540, 540), (1, 470 - page * 30, 500 - page * 34), (1.7f + page * .25f, 430 - page * 34, 660))
            .Grows(time => 1.5f - .7f * Easing.Between(time, 1, 2))
            .Turns(time => time * (120 + page * 70));

    /// <summary>It leaves the fire, and thinks better of it.</summary>
    Cue Spark(int flake)
    {
        var (from, aside) = (1.9f + flake * .45f, 60 + flake * 137 % 260);
        return Hang(500, 450, new Cut().Flame.Shape("-9,-4 ~-3,7 9,4 ~4,-6").Unlit())
            .OverPeople()
            .Cue.Seen(from, from + 3.2f, .5f)
            .Goes(
                (from, 390 + flake * 8, 600),
                (from + .7f, 430 + aside * .3f, 500),
                (from + 2, 420 + aside, 380 + flake * 12),
                (from + 3.2f, 440 + aside, 470)
            )
            .Turns(time => 150 * MathF.Sin(time * 2 + flake));
    }
}
