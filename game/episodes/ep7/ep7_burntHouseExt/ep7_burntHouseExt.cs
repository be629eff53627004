namespace Lantern.Rooms;

/// <summary>The ribs of the teacher's house on a black hill, with a sunset inside that looks like the fire again.</summary>
public sealed class ep7_burntHouseExt : StreetRoom
{
    protected override void Build()
    {
        Mood = Ep7StreetMoods.Cinders;
        Depth(back: 660, far: .48f, near: .56f, tone: .05f);
        Heavens(1040, 660, .3f, .9f, stars: 60);
        Sun(1040, 560, 170);
        Gleam(440, 680, 900, 420, .7f, warm: true);
        Billows(.6f, "900,330 760,250 560,260 400,150 120,170 -60,90 -60,-40 560,-40 760,90 980,170", low: .72f, puff: 50);
        Billows(.36f, "700,130 520,120 340,50 -60,30 -60,-60 560,-60", low: .5f, puff: 44);
        Mass(.62f, "-9,680 ~300,650 ~800,700 ~1500,690 1929,640 1929,900 -9,900", low: .8f);
        Paste(1060, 690, Ep7BurntHouse.Shell(), .04f, .5f);
        Mass(.03f, "-9,770 ~300,748 ~700,700 ~1060,678 ~1500,690 1929,740 1929,1090 -9,1090");
        Mass(.4f, "-9,786 ~300,760 ~700,712 1010,686 1110,686 ~720,730 ~320,784 -9,816", low: .24f);
        foreach (var (x, y) in new[] { (130, 764), (620, 714), (1480, 692), (1800, 728) })
            Paste(x, y, Grasses(260, 34, x, wind: -.4f), .03f);
        foreach (var (x, y) in new[] { (1310, 60), (880, 258), (1170, 398) })
            Paste(x, y, Crow().Muted(), .03f, .4f);
        LeftEdge.UsedFrom(150, 782).LeadsTo<ep7_map>();
        Paste(1060, 684, Ep7BurntHouse.Doorcase(), .05f, .5f).UsedFrom(1060, 694).LeadsTo<ep7_burntHouseInt>().StandsOpen();
        Walk = "30,774 300,752 700,704 1060,682 1500,694 1700,714 1700,744 1500,724 1060,712 700,734 300,782 30,804";

        Mailbox();
        var size = 460 / Ep7Wicker.Man(Understudy.Teacher).Bounds().Height;
        Group(
            "WICKERMAN_BURNTHOUSEEXT",
            At(1660, 708, Ep7Wicker.Man(Understudy.Teacher).Sized(size), "INT_BURNTHOUSE_WICKERMAN").Hotspot(Says("BURNTHOUSE_WICKERMAN"), Counts("WICKER_03"))
        );
        var burning = At(1660, 708, Ep7Wicker.Man(Understudy.Teacher, burning: true).Sized(size), "INT_BURNTHOUSE_WICKERMAN_BURNING")
            .Loops("Idle", .45f, Ep7Wicker.Burning(Understudy.Teacher, size))
            .Hotspot(Says("BURNTHOUSE_WICKERMAN_BURNING"), Counts("WICKER_03"));
        Cut[] catching = Ep7Wicker.Catching(Understudy.Teacher, size);
        burning
            .State("CatchesFire", 3.4f, [burning.Cue.Looks(time => catching[(int)(Math.Clamp((time - .9f) / 2, 0, 1) * (catching.Length - 1))])])
            .Sounds("CatchesFire", .8f, "SFX_WICKERMAN_BURNS")
            .Then("CatchesFire", "Idle");
        Group("WICKERMAN_BURNTHOUSEEXT_BURNING", burning).Hidden();
        Runs(new ep7_room_burntHouseExt_Component { SpawnPoints = Spawns });
    }

    // one drawing with three hot spots that take turns; low enough to crouch at
    void Mailbox()
    {
        var shut = Ep7BurntHouse.Mailbox(open: false);
        var box = At(480, 730, shut, "GFX_MAILBOX")
            .Flat()
            .States(("Closed", shut), ("Open-with-letter", Ep7BurntHouse.Mailbox(open: true, letter: true)), ("Open", Ep7BurntHouse.Mailbox(open: true)));
        var take = new ep7_burntHouseExt_mailbox_react_Component
        {
            LookAt = box,
            ItemIDToCatch = "INV_LINK",
            LetterAndRing = FullImage(Ep7VillageItems.LetterAndRing()),
        };
        Flap().Hotspot("INT_MAILBOX", new ep7_burntHouseExt_mailbox_closed_react_Component()).Highlights(box);
        Flap().Hotspot("INT_MAILBOX_OPEN", take).Highlights(box).Hidden();
        Flap().Hotspot("INT_MAILBOX_OPEN2").Highlights(box).Hidden().TakesTurns();

        ObjectBuilder Flap() => Spot("410,590 540,590 540,730 410,730").UsedFrom(380, 758);
    }
}
