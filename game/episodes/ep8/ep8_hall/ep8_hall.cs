namespace Lantern.Rooms;

/// <summary>The red stair is painted on a cloth, the host hangs before it on two ropes, and somebody small stands behind the clock.</summary>
public sealed class ep8_hall : Ep8HouseSet
{
    protected override void Build()
    {
        BlackStage(Ep8HouseMoods.Soot, 690, .62f, .78f, light: 900);
        Boards(.58f);
        Paving(Ground.Tiles, "470,690 1290,690 1440,812 330,812", .8f, .58f, turn: 45);
        Staircase();
        Flat("1330,690 1330,170 1470,130 1470,190 1640,150 1640,690", .56f, .86f, Cover.Paper);
        Shadow(1560, 690, People.Playwright.Draw(Pose.Reach), -1.25f, 1.35f, depth: .8f);
        Murk(1000, 430, 1300, .7f);
        Rigging();

        Stand(220, FrontDoor().AtNight()).UsedFrom(370, 716).LeadsTo<ep8_frontyard>(FrontDoor(open: true).AtNight());
        LitWay<ep8_corridor>(1770, 692, Lancet(210, 600));
        Spot("600,470 1160,470 1240,686 520,686").UsedFrom(560, 730).Hotspot("INT_HALL_STAIRS");
        var portrait = ManorPortraits.HallPortrait();
        ObjectBuilder Seen(Cut look) => FullImage(look.Raised(-390).Sized(.85f));
        var secret = new ep8_hall_picture_secret_Component
        {
            Image = Seen(portrait),
            Speaking = Seen(ManorPortraits.HallPortrait(speaks: true)),
            SecretSFX = "SFX_SECRET_HALL",
        };
        Paste(880, 440, new Cut().Put(portrait, turn: 3), .14f, .48f).UsedFrom(1120, 760).Hotspot("INT_HALL_PORTRAIT", secret);

        // its caption comes from the right
        Piece(1410, 700, Ep8HouseFlats.CardClock(1), "clock-anim", .95f)
            .Loops("clock-anim", 2, Ep8HouseFlats.CardClock(1), Ep8HouseFlats.CardClock(-1))
            .UsedFrom(1260, 730)
            .Hotspot("INT_HALL_CLOCK")
            .Refuses(("INV_SLATEDISC", "DISC_WITH_CLOCK"), ("INV_GOLDENKEY", "KEY_WITH_CLOCK"));
        Spot("1500,310 1640,310 1640,690 1500,690").UsedFrom(1420, 760).Hotspot("INT_HALL_SHADOW");
        Point(1720, 500).AudibleWithin().With(new QEV_vals_audiosource_Component());
        Walk = "200,700 1340,700 1340,716 1480,716 1480,700 1820,700 1820,835 200,835";
        Runs(new Ambience_Component { Sound = "CLOCK_TICK" }, new ep8_room_hall_Component { SpawnPoints = Spawns });
    }

    /// <summary>One corner of the cloth has come untied.</summary>
    void Staircase()
    {
        const string Cloth = "600,40 ~740,58 880,40 ~1080,60 1280,40 1290,690 470,690 478,210";
        Inset(880, 365, 0, Cloth, () =>
        {
            Mass(.5f, "460,0 1300,0 1300,700 460,700", low: .66f, Cover.Paper);
            Mass(.8f, "610,480 610,240 ~680,110 ~880,60 ~1080,110 1150,240 1150,480", low: .96f);
            Flight("640,470 1120,470", "480,690 1280,690", 11, .86f, .74f);
            Outside(Moods.Plush, () => Flight("790,470 970,470", "720,690 1040,690", 11, .8f, .72f));
            Ray("862,470 898,470 930,690 830,690", .3f, 1);
        });
        foreach (var (head, foot) in new[] { (640, 510), (1120, 1250) })
        {
            var rail = new Cut().Line(9, (head, -390), (foot, -570)).Oval(foot, -552, 16).Box(foot - 10, -690, 20, 130);
            Paste(0, 0, rail.Repeat(6, (cut, i) => cut.Box(head + (foot - head) * i / 6f - 3, -470 - i * 36, 6, 80 + i * 6)), .3f);
        }
        Mass(.92f, "600,40 478,210 ~560,206 640,232 ~612,130", low: .7f);
    }

    void Rigging()
    {
        Dim(880, 34, Ep8Rigging.Batten(940));
        Black(865, 80, Ep8Rigging.Flown(new Cut(), 200));
        Dim(330, 692, Ep8Rigging.Brace(300, 90));
        Dim(250, -10, Chandelier(130, lit: false).Silhouette(), .8f);
        Dim(1500, 0, Ep8Rigging.Rope(420, -120));
        Dim(1730, 0, Ep8Rigging.Sandbag(150), .9f);
        Gleam(370, 600, 480, 600, .8f);
        Gleam(1560, 740, 700, 150, .7f);
        Footlights();
    }
}
