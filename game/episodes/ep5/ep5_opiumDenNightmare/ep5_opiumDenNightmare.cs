namespace Lantern.Rooms;

/// <summary>The den, dreamt: the smoke of an enormous pipe rolls over the empty bunks and parts on the golden stage of a drawing-room comedy.</summary>
public sealed class ep5_opiumDenNightmare : RoomScene
{
    static readonly Pose bowing = Pose.Idle with { Lean = 46, Nod = 24, NearHand = new(34, -50) };

    protected override void Build()
    {
        Width = 3840;
        Mood = Ep5LateMoods.Poppy;
        Depth(back: 630, far: .78f, near: .92f, tone: .08f);
        AddDen();
        AddStage();
        Walk = "120,660 1900,660 2300,640 3600,640 3600,830 120,830";
        Spawn<ep5_privateRoom>(400, 720);

        // the stage is the right half, and one view wide
        var stage = Point(2880, 540, "CAMERA_CENTER").With(Ep5Views.Bounds(1920));
        Area(
            "TRG_THEATRE",
            1300,
            80,
            new ep5_opiumDenNightmater_trigger_to_cts_Component
            {
                Way_Point_1 = Point(1700, 740),
                Way_Point_2 = Point(2080, 760),
                Background_Theater = stage,
                Way_Point_Vulture_1 = Point(2480, 700),
                Way_Point_Vulture_2 = Point(2450, 750),
                Way_Point_Snake_1 = Point(2880, 700),
                Way_Point_Snake_2 = Point(2800, 740),
                Spawn_Point_Wolf = Point(3520, 650),
                Way_Point_Wolf_1 = Point(3380, 680),
                Way_Point_Wolf_2 = Point(3260, 700),
                Way_Point_Wolf_3 = Point(3180, 770),
            }
        );
        Darkness("lightsOff", 1920).NotSaved();
        EyesInTheDark();
        Runs(
            new ep5_room_opiumDenNightmare_Component
            {
                Spawn_Points = Spawns,
                SpawnPointVulture = Point(2540, 645),
                SpawnPointSnake = Point(2800, 645),
            }
        );
    }

    void AddDen()
    {
        Heavens(1100, 630, .4f, .84f);
        Billows(.86f, "1060,130 1040,60 1130,-20 1400,-40 2000,-40 2000,520 1700,440 1560,300 1300,150", low: .62f, puff: 56);
        Billows(.5f, "1420,130 1500,-40 2000,-40 2000,420 1780,330 1660,170", low: .42f, puff: 50);
        foreach (var (x, size, tone) in new[] { (1560, .26f, .62f), (1410, .34f, .56f), (1210, .46f, .46f) })
            Paste(x, 632, Ep5Playhouse.EmptyBunks().Muted().Leaning(.1f), tone, size);
        Paving(Ground.Boards, "-9,630 3849,630 3849,1080 -9,1080", .62f, .3f);
        Mass(.04f, "1860,-9 3849,-9 3849,630 1860,630");
        Paste(1060, 300, Ep5Playhouse.Pipe(), .04f, 1.1f);

        // only the bowl: the middle of the whole pipe lies over the bunks
        Spot("950,110 1170,110 1170,290 950,290").UsedFrom(960, 700).Hotspot("INT_DREAM_PIPE");
        Paste(680, 644, Ep5Playhouse.EmptyBunks().Leaning(.06f), .1f, .56f).UsedFrom(880, 690).Hotspot("INT_DREAM_BUNKS");
        foreach (var (x, height) in new[] { (50, 520), (150, 380), (240, 250), (1730, 300), (1810, 440) })
            Paste(x, 650, Ep5Playhouse.Poppy(height).Leaning(.1f), .04f);
    }

    void AddDrawingRoom()
    {
        Outside(Moods.Dust, () =>
        {
            Mass(.2f, "2230,60 3720,60 3720,630 2230,630", low: .86f, Cover.Stripes);
            Paving(Ground.Boards, "2230,630 3720,630 3860,850 2170,850", .6f, .8f);
            Gleam(2900, 620, 1400, 600, .6f, warm: true);
        });
        Paste(3060, 300, Ep5Playhouse.Ancestor(), .08f, .7f);
        Paste(3030, 640, Ep5Playhouse.Cradle(), .08f, .75f);

        // the wings, where he stands
        Mass(.3f, "1980,-9 2180,-9 2180,630 1980,630", low: .72f);
        Paste(2010, 0, Ep5Playhouse.Sandbag(230), .04f);
        Paste(2190, 0, StageCurtain(260, 840), .08f);
        Paste(3850, 0, StageCurtain(300, 840), .08f).Flip();
        Paste(3020, 0, Valance(1680, 110, 7), .08f);
        Mass(.03f, "1900,836 3849,836 3849,1089 1900,1089");
        Paste(2960, 840, Footlights(9, 170).Unlit(), .03f);
        Front(2880, 1060, Seats(12, 140, 8)).Size(1.1f);
    }

    void AddStage()
    {
        AddDrawingRoom();
        Stand(2540, Chair());
        Stand(2800, Chair());
        var door = Stand(3520, PanelDoor(), "SCN_THEATERNIGHTMARE_DOOR");
        door.With(new Door { ClosedSprite = door, OpenSprite = Stand(3520, PanelDoor(open: true), "GFX_THEATRE_DOOR_OPEN").Hidden() });
        var company = At(2880, 740, Company(Pose.Idle), "SCN_ANIMAL_GREETINGS")
            .Flat()
            .States(("standing", Company(Pose.Idle)), ("greetings", Company(bowing)))
            .State("greetings", 1, [.. Enumerable.Range(1, 6).Select(step => Company(Pose.Mix(Pose.Idle, bowing, step / 6f)))]);
        (company.Prop!.IsPerson, company.Prop.HasShadow) = (true, true);

        // each beast keeps to the part of the stage under his words
        Text(2600, 200, 44, "Floating_text_vulture", autohide: true);
        Text(2850, 200, 44, "Floating_text_snake", autohide: true);
        Text(3260, 200, 44, "Floating_text_wolf", autohide: true);
    }

    /// <summary>All that is seen of the company while the stage is dark: two wait for the curtain, and in the end one pair after another goes out.</summary>
    void EyesInTheDark()
    {
        ObjectBuilder[] eyes =
        [
            .. Enumerable.Range(0, 3).Select(beast => OverTheDark(beast == 0 ? "GFX_EYES" : "", new Cut().Accent.Oval(-13, 0, 8).Oval(13, 0, 8))),
        ];
        eyes[0].State("Open", 6, [eyes[0].Cue.Seen(2, 6, .12f).Goes(_ => new(2586, 382)), eyes[1].Cue.Seen(3.4f, 6, .12f).Goes(_ => new(2811, 377))]);
        eyes[0]
            .State("Shut", 4, eyes.Select((pair, beast) => pair.Cue.Seen(0, 2 + beast * .8f, .12f).Goes(_ => new(2620 + beast * 300, 420 + beast % 2 * 24))));
    }

    /// <summary>They bow to whoever stands in the wings.</summary>
    static Cut Company(Pose pose) =>
        new Cut()
            .Put(Ep5Beasts.Vulture.Draw(pose), -250, 0, flip: true)
            .Put(Ep5Beasts.Wolf.Draw(pose), 70, 0, flip: true)
            .Put(Ep5Beasts.Snake.Draw(pose), 460, 0, flip: true);
}
