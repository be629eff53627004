namespace Lantern.Rooms;

/// <summary>A golden porch at the foot of a black tower of a theatre; crows queue on every cornice, up to the lantern that still burns.</summary>
public sealed class ep3_theatreEntrance : RoomScene
{
    const int Middle = 760;

    /// <summary>Two arms' length from the usher.</summary>
    const int Guest = 1004;

    protected override void Build()
    {
        (Mood, Height) = (Moods.Night, 2000);
        Depth(back: 700, far: .66f, near: .8f, vanishing: Middle, tone: .1f);
        Heavens(1500, 640, .3f, .86f, stars: 260);
        Tower();
        Porch();

        // he comes from the right; the doorway is a niche of the walk map, shut by the one obstacle, its step by the other
        RightEdge.LeadsTo<ep3_fogFinal>();
        // and the usher leaves round the left corner, where nobody follows him
        Walk = "-160,735 700,735 700,700 820,700 820,735 1884,735 1884,835 -160,835";
        Obstacle("NavObstacle_corner", "-180,720 200,720 200,850 -180,850").NotSaved();
        Obstacle("NavObstacle", "690,694 830,694 830,738 690,738").NotSaved();
        Obstacle("NavObstacle_theatreEntrance", "660,729 860,729 860,756 660,756");
        Hang(Middle, 734, Playhouse.Cordon().Sized(1.3f), "gfx_cordon");
        Hang(Middle, 734, Playhouse.Cordon(open: true).Sized(1.3f), "gfx_cordon_open").Hidden();
        var goIn = new ep3_theatreEntrance_door_theatreEntrance_theatreCorridor_Component
        {
            wp_varaza_exit = Point(Middle, 708),
            camera_movement = Point(960, 540),
            wp_camera = Point(960, -400),
        };
        Spot("640,350 880,350 880,700 640,700").UsedFrom(Middle, 772).LeadsTo<ep3_theatreCorridor>(graphs: goIn).Hidden();
        Paste(1136, 600, Playhouse.Bill(), .08f, .9f).UsedFrom(1010, 770).Hotspot("INT_THEATRE_BILL");
        Spot("1400,60 1910,60 1910,150 1400,150").UsedFrom(1460, 770).Hotspot("INT_THEATRE_QUEUE");

        var usher = Person(800, 776, Ep3Cast.misteriousMan).Flat().UsedFrom(Guest, 786);
        usher.Talks("ACT_MISTERIOUS_MAN", "ep3_mysteriousMan");
        usher.AcceptsItems("CMB_MISTERIOUS_MAN", ("INV_OILLAMP_LIGHTED", "LAMP_WITH_USHER"), ("INV_SOUNDMAP", "MAP_WITH_USHER"));
        Point(470, 756, "wp_mysteriousMan");
        Point(-140, 770, "wp_corner");
        Curtain();

        // the view climbs so slowly that he is still seen going in
        CameraObject.With(
            new RoomCamera
            {
                ScrollXAxis = false,
                ScrollYAxis = false,
                YMaxSpeed = .8f,
                InventoryWorldHeight = 0,
            }
        );
        Runs(new ep3_room_theatreEntrance_Component { Spawpoints = Spawns, wp_varaza = Point(Guest, 786) });
    }

    /// <summary>It is let down behind whoever has gone in.</summary>
    void Curtain()
    {
        var (left, right) = (Half(-118), Half(118).Flip());
        var pelmet = Hang(Middle, 344, Drapery.Pelmet(240, 3)).TrueSize().OverPeople();
        During("Varaza-enteringTheatre", 2, Falls(left), Falls(right), pelmet.Cue.Seen(1, fade: .1f));

        ObjectBuilder Half(int aside) => Hang(Middle + aside, 350, Theatre.Drape(146, 344)).TrueSize().OverPeople();

        static Cue Falls(ObjectBuilder half) => half.Cue.Seen(1, fade: .1f).Widens(time => .4f + .6f * Easing.Between(time, 1, 1.9f));
    }

    void Tower()
    {
        Ray("760,-600 760,-500 1930,-180 1930,-800", .7f, .1f, warm: true);
        Ray("760,-600 760,-500 -9,-300 -9,-740", .7f, .3f, warm: true);
        foreach (var (x, storeys, tone, size) in new[] { (1560, 1, .72f, .2f), (1700, 2, .62f, .26f), (1860, 2, .5f, .36f) })
            Paste(x, 700, new Cut().Put(Tenement(storeys, x), flip: true), tone, size);
        Fog(440, 760, .9f);
        Mass(.08f, "140,700 140,100 330,100 330,-170 500,-170 ~560,-290 ~760,-350 ~960,-290 1020,-170 1190,-170 1190,100 1380,100 1380,700", low: .2f);
        Paste(Middle, -350, Playhouse.GreatLantern(), .04f, .9f);
        Paste(Middle, 110, Playhouse.Storey(5, 164, 150), .1f);
        foreach (var (x, y, crows) in new[] { (1050, -170, 3), (1220, 100, 3), (170, 100, 3), (360, -170, 3) })
            Paste(x, y, Playhouse.Queue(crows, 56), .02f);
        Paste(1380, 130, new Cut().Line(3, "0,0 560,0").Put(Playhouse.Queue(8), 50), .02f);
    }

    void Porch()
    {
        Outside(Moods.Dust, () => Mass(.66f, "280,300 1240,300 1240,700 280,700", low: .9f, Cover.Panels));
        Paving(Ground.Cobbles, "0,700 1920,700 1920,1080 0,1080", .66f, .34f);
        Ray("280,700 1240,700 1600,980 -80,980", .6f, 0, warm: true);
        Paste(Middle, 700, Playhouse.Portal(), .08f);
        foreach (var x in new[] { 280, 580, 940, 1240 })
            Paste(x, 704, Pilaster(760), .06f, .54f);
        Paste(Middle, 316, Playhouse.Marquee(), .03f);
    }
}
