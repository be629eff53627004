namespace Lantern.Rooms;

/// <summary>A square on the top of the town: a stopped clock on one side, on the other an empty tree guard before the moon; later the tree fills the sky.</summary>
public sealed class ep3_startingStreet : TownStreet
{
    const int Terrace = 690;
    const int Bed = 1640;

    protected override void Build()
    {
        Width = 2400;
        Mood = Moods.Night;
        Depth(back: Terrace, far: .54f, near: .7f, vanishing: 1400, tone: .1f);
        Glare = .1f; // the moon's glow would stay on the tree that covers it
        Heavens(Bed, 620, .36f, .84f, stars: 220);
        Moon(Bed, 440, 210);
        Town();
        WalkOffstage($"930,{Kerb} 930,670 1050,670 1050,{Kerb}");

        BeforeTheTree();
        TheTree();

        Paste(990, 226, Ep3Square.StoppedClock(), .08f).Hotspot("INT_SQUARE_CLOCK").UsedFrom(1230, 770);
        Spawn<ep3_zizevaruvRoom>(990, 720);
        Obstacle("NavObstacle", $"920,660 1060,660 1060,{Kerb + 3} 920,{Kerb + 3}").NotSaved();
        Stand(560, Lancet(240, 560).Unlit()).LeadsTo<ep3_butcherEntrance>().StandsOpen();

        TheManInBlack();
        Stand(990, Ep3Square.PaintedDoor()).LeadsTo<ep3_startingStreet>(graphs: BlindWay("SQUARE_DOOR_1"));

        ChapterCard("bsStart", Ep3Cards.Chapter());
        Flash().Fades("FlashInFromBlack", 1, 1, 0);
        Runs(new ep3_room_startingStreet_Component { Spawpoints = Spawns, wp_varazaStart = Point(1260, 770) });
    }

    /// <summary>All that stands before the sky; it is painted a second time in the light of the tree.</summary>
    void Town()
    {
        Paste(2180, 640, Church(760).Muted(), .58f, .5f);
        Roofs(1200, 730, 2400, 700, .6f, .16f);
        Roofs(1900, 790, 2450, 690, .46f, .3f);
        Roofs(60, 800, 420, 720, .56f, .3f);
        Fog(560, 740, .7f, 2);
        for (var x = 140; x < 2500; x += 278)
            Paste(x, Terrace, Balustrade().Silhouette(), .36f, .5f);
        Paste(560, Terrace, House(520, 760, 4, 1).Unlit(), .34f, .62f);
        Mass(.34f, $"440,{Terrace} 440,420 760,420 760,{Terrace}");
        Mass(.14f, $"740,{Terrace} 790,470 790,440 760,420 750,-9 1226,-9 1216,420 1190,440 1190,470 1230,{Terrace}", low: .52f, Cover.Stone);
        Paste(420, 360, new Cut().Put(BracketLantern(red: true).Unlit(), flip: true), .08f, .6f);
        Cobbles(.74f, .42f);
        Paste(Bed, 724, new Cut().Repeat(4, (rings, i) => rings.Ring(0, -i * 17, 150 + i * 150, 3 + i, 14 + i * 22)), .46f);
        Gleam(Bed, 730, 1300, 200, .6f);
        Shadow($"740,{Terrace} 1230,{Terrace} 760,1000 -200,1000", .4f);
        Murk(1450, 480, 1700, .6f);
        Corner(left: true);
        Corner(left: false);
    }

    void BeforeTheTree()
    {
        var guard = Hang(Bed, 712, Ep3Square.TreeGuard(), "gfx_background_startingStreet").Size(1.2f);
        Spot("1560,400 1720,400 1720,712 1560,712")
            .Hotspot("INT_SQUARE_BED")
            .Refuses(("INV_WHISKEYBOTTLE_DIRTY", "BOTTLE_WITH_BED"))
            .UsedFrom(1490, 740)
            .Highlights(guard);
        Hang(1900, 700, StreetLamp(700), "gfx_darkness_startingStreet");
        Tint("PlayerTintVaraza", "Varaza", new(.92f, .88f, 1));
        Tint("PlayerTintMysteriousMan", "misteriousMan", new(.92f, .88f, 1));
    }

    void TheTree()
    {
        PictureGroup("gfx_background-tree_startingStreet", InTheLightOfTheTree).Hidden();
        Hang(Bed, 704, Ep3Square.Trunk().Put(Ep3Square.BrokenPaving()), "INT_TREE")
            .Size(1 / Picture.SizeAt(Terrace))
            .Within("1550,260 1730,260 1760,690 1540,690")
            .Hidden()
            .NotSaved()
            .UsedFrom(1300, 770)
            .Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "SQUARE_TREE_DESC" });
        Hang(
                2010,
                450,
                new Cut().Put(StreetLamp(480), turn: -14).Body.Taper(26, 8, "-30,470 ~-20,300 ~60,250 ~84,200 ~20,170 ~40,120 80,130"),
                "INT_LIGHT_LAMP"
            )
            .Hidden()
            .UsedFrom(2050, 760)
            .Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "SQUARE_LAMP_DESC" });
        Front(60, 1000, Fern(330), "gfx_darkness-tree_startingStreet").Hidden();
        Tint("PlayerTintVarazaTree", "Varaza", new(.88f, 1, .9f)).Hidden();
        Tint("PlayerTintMysteriousManTree", "misteriousMan", new(.88f, 1, .9f)).Hidden();

        // at the height of his hand; the man appears within sight of it
        var page = Hang(1424, 636, Items.Turned(14, Ep3Items.SoundMap()).Sized(1.2f), "gfx_sound-map");
        page.State(
            "Drifts down",
            5.4f,
            [
                page
                    .Cue.Goes((0, 1560, 130), (1, 1560, 130), (2.2f, 1340, 270), (3.4f, 1520, 410), (4.6f, 1370, 540), (5.4f, 1424, 636))
                    .Turns(time => 40 * MathF.Sin(time * 2.6f) * Easing.Between(5.4f - time, 0, 1)),
            ]
        );
        page.UsedFrom(1320, 730)
            .Hidden()
            .Hotspot(
                "INT_SOUND_MAP",
                new ep3_startingStreet_sound_map_react_Component
                {
                    wp_mysteriousManPosition = Point(2080, 750),
                    wp_mysteriousMan = Point(2400 + Offstage - 20, 750),
                }
            );
        Corner(left: false, "fg_right-tree");
    }

    void InTheLightOfTheTree()
    {
        Mood = Ep3Square.InLeaf;
        Heavens(Bed, 620, .4f, .86f, stars: 220);
        Gleam(Bed, 400, 1500, 1100, .9f);
        Billows(.6f, "900,-40 1000,200 1250,310 1500,250 1800,260 2100,330 2420,250 2420,-40", low: .84f, puff: 46);
        Billows(.4f, "800,-40 960,110 1300,170 1560,90 1800,110 2100,190 2420,130 2420,-40", low: .64f, puff: 42);
        Town();
        Billows(.2f, "1230,-40 1260,40 1450,50 1640,10 1850,50 2100,80 2420,40 2420,-40", low: .34f, puff: 30);
        Paste(Bed, 704, Ep3Square.Crown(), .06f);
        Paste(1420, 704, Ep3Square.RaisedSlab(), .06f, .9f);
        foreach (var (x, y) in new[] { (1180, 790), (1560, 780), (1790, 810), (1960, 750) })
            Paste(x, y, Ep3Square.Page().Warped(new(1.3f, .7f, 0, 0, .3f, 0, 0, 0, 1)), .4f);
    }

    /// <summary>
    /// The butcher's and the fortune teller's lie on one side of both areas, the fog on the other. From where one comes in, he is seen at
    /// the far edge of the view.
    /// </summary>
    void TheManInBlack()
    {
        LeftEdge.LeadsTo<ep3_fortuneTellerStreet>();
        EndOfStreet("NavObstacle_3", left: true);
        Corner(left: true, "fg_left");
        WaitingMan(640, 750, Ep3Cast.mysteriousManStairs, Facing.Right, "gfx_MysteriousManStairs");
        Sighting(
            "trigger_mysteriousMan_stairs",
            1010,
            new ep3_startingStreet_trigger_mysteriousMan_stairs_Component { wp_mysteriousManStairs = Point(20 - Offstage, 750) }
        );

        Sighting("trigger_mysteriousMan", 1450, new ep3_startingStreet_trigger_mysteriousMan_Component { wp_mysteriousMan = Point(2400 + Offstage - 20, 750) });
        WaitingMan(1830, 750, Ep3Cast.misteriousMan, Facing.Left, "gfx_MysteriousMan");
        Corner(left: false, "fg_right");
        EndOfStreet("NavObstacle_2", left: false);
        RightEdge.LeadsTo<ep3_fogEntrance>();
    }

    ObjectBuilder Tint(string name, string character, Color colour) =>
        Point(0, 0, name).With(new CharacterTint { CharacterName = character, Tint = colour }).NotSaved();
}
