namespace Lantern.Rooms;

/// <summary>Through a black gate, the asylum lies pale on its hill with the sun behind its tower; a boy sells papers to nobody.</summary>
public sealed class ep5_eastHillEntrance : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Depth(back: 600, far: .3f, near: .82f, tone: .16f);
        View();
        Spot("990,470 1170,470 1170,620 990,620").UsedFrom(1070, 630).LeadsTo<ep5_frontyard>();
        Gateway();
        LeftEdge.LeadsTo<ep5_map>(null, new ep5_easthillentrance_doors_to_map_Component());
        Spawn<ep5_chapterTitle>(180, 800);
        Paste(430, 500, Ep5Hill.BrassPlate(), .04f, .8f).UsedFrom(590, 800).Hotspot("INT_VISITING_HOURS");

        // the second way down has an entry of its own
        Hang(1810, 790, StepsDown(), "DOOR_ENTRANCE_STEPS")
            .Size(2.4f)
            .Tone(.04f)
            .UsedFrom(1740, 806)
            .LeadsTo<ep5_map>(null, new ep5_easthillentrance_doors_to_map_Component { flag_parameter = "_steps" })
            .StandsOpen();
        Spawn("ep5_map_steps", 1700, 806, Left);
        Walk = "60,786 800,786 960,690 1040,622 1100,622 1130,690 1240,786 1860,786 1860,835 60,835";
        At(1400, 776, Ep5Hill.NewsBoard()).UsedFrom(1480, 806).Hotspot("INT_GATE_BOARD");
        Spot("1010,120 1150,120 1150,330 1010,330").UsedFrom(960, 806).Hotspot("INT_GATE_TOWER");
        var kid = Bystander(1290, 780, Ep5Cast.Kid, Facing.Left, name: "ACT_NEWSPAPERKID")
            .Keeps(new("Extra", 2.4f, Pose.Reach, Pose.Reach with { NearHand = new(96, 40) }, Pose.Reach) { Loops = true }, new("Talk", .3f, Pose.Idle));
        kid.Talks("ACT_NEWSPAPERKID", "ep5_NewspaperKid1", new ep5_easthillentrance_actor_newspaperkid_Component { NewspaperKid_Look_At = kid });
        kid.AcceptsItems("CMB_NEWSPAPERKID", ("INV_CRYSTALEYE", "EYE_WITH_KID"));
        Text(1400, 540, 44, autohide: true)
            .With(new ep5_easthillentrance_floatingtext_newspaperkid_Component { NEWSPAPERKID_PHRASES = ["KID_CRY_1", "KID_CRY_2", "KID_CRY_3"] });

        Runs(new ep5_room_eastHillEntrance_Component { Spawn_Points = Spawns, WayPointFirstTime = Point(830, 806) });
    }

    void View()
    {
        Backlight(1080, 330, 1400, .9f);
        Paste(1130, 270, new Cut().Tone(1).Oval(0, 0, 150), 1);
        Hill(.74f, "0,600 ~300,570 ~700,600 ~1500,580 1920,610");
        Paste(1080, 590, Ep5Hill.Asylum(), .38f, .5f);
        Paste(1080, 590, Ep5Hill.IronDoors(open: true), .3f, .15f);
        Hill(.6f, "0,720 ~500,660 ~800,596 ~1080,584 ~1360,596 1920,700");
        Mass(.92f, "1060,588 1100,588 ~1120,640 ~1150,720 1400,800 1920,800 1920,900 0,900 0,790 700,790 ~930,690 ~1030,630", low: .62f);
        Fog(560, 760, .5f);
    }

    void Gateway()
    {
        Paste(1010, 170, Overthrow(1060, 110), .02f);
        foreach (var x in new[] { 430, 1590 })
            Paste(x, 780, Pier(), .06f);
        Paste(510, 778, IronWing(230, 520, 4), .02f);
        Paste(1510, 778, IronWing(130, 520, 2), .02f).Flip();
        Paste(150, 778, Fence(420, 440), .03f);
        Paste(60, 780, Tree(760, 5, .2f), .02f);
        Paste(700, 120, HangingLantern(40), .02f, .8f).UsedFrom(740, 806).Hotspot("INT_GATE_LANTERN");
        Lattice(560, 870, Grasses(260, 90, 3));
        Mass(.03f, "-9,846 ~400,856 ~960,880 ~1500,856 1929,846 1929,1090 -9,1090");
    }

    static Cut Pier() =>
        new Cut()
            .Box(-84, 0, 168, 640)
            .Box(-100, 0, 200, 70)
            .Box(-104, 620, 208, 30)
            .Shape("-84,650 84,650 24,690 -24,690")
            .Oval(0, 724, 42)
            .Lift.Repeat(9, (cut, i) => cut.Box(-84, 110 + i * 56, 168, 2));

    static Cut StepsDown() =>
        new Cut()
            .Repeat(4, (cut, i) => cut.Tone(.3f - i * .07f).Box(-120 + i * 60, 0, 62, 80 - i * 18))
            .Body.Line(8, "-116,0 -116,230 130,120 130,0")
            .Box(-122, 220, 10, 190)
            .Pale.Shape("-130,340 30,340 64,368 30,396 -130,396")
            .Put(Lettering("CITY", 38, dark: true), -44, 354);
}
