namespace Lantern.Rooms;

/// <summary>A stone lion against a white sea sky, and over him the house, hanging out like the stern of a ship with its windows painted blue.</summary>
public sealed class ep6_frontyard : ShipshapeRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Ep6HouseMoods.Salt, 2600);
        Depth(back: 690, far: .6f, near: .72f, tone: .14f);
        Coast();
        Paste(1680, 690, Ep6Grounds.Stern(), .42f);
        Gleam(1560, 590, 1100, 460, .6f);
        Paste(2000, 590, Ep6Grounds.PaintedWindows(1), .14f);
        Hang(1680, 256, Ep6Grounds.PaintedWindows(7)).Size(1 / .6f).UsedFrom(1560, 730).Hotspot("INT_FRONT_WINDOWS");
        Paste(1540, 440, BracketLantern(), .06f, .6f);
        LitWay<ep6_map>(130, 700, GatePosts(260, 440));
        LitWay<ep6_backyard>(2440, 694, GatePosts(260, 400));
        Stand(1390, FrontDoor()).LeadsTo<ep6_hall>(FrontDoor(open: true), Locked("FRONTDOOR_LOCKED"));
        Telegraph(1740, 550, "INT_FRONTYARD_LEVER").Hotspot(new ep6_frontyard_switch_Component());
        Spot("250,500 480,500 480,660 250,660").UsedFrom(330, 730).Hotspot("INT_FRONTYARD_SEA");
        Walk = "90,704 2500,700 2500,835 90,835";
        Lion();

        Always(1, ManorNight.Over(BlackSheet("GFX_NIGHT", clear: true)));
        // both men are in the first view, and the door too
        Runs(
            new ep6_room_Frontyard_Component
            {
                SpawnPoints = Spawns,
                rizadavu_initial_cts = Point(1040, 750),
                zizuvuraz_initial_cts = Point(1130, 800),
                rizadavu_frontyard_halldoor = Point(1310, 712),
                backyard_sp = Point(1960, 740),
            }
        );
    }

    void Coast()
    {
        Heavens(820, 380, .42f, .9f);
        Gleam(820, 400, 1000, 760, .8f);
        Billows(.56f, "-60,330 ~120,250 ~330,250 ~470,150 ~760,110 ~1000,30 1100,-60 -60,-60", low: .72f, puff: 44);
        Billows(.36f, "-60,190 ~140,130 ~340,120 ~520,40 640,-60 -60,-60", low: .52f, puff: 38);
        Sea(520, 700);
        Gulls(330, 370, .3f);
        Paving(Ground.Cobbles, "0,690 2600,690 2600,1080 0,1080", .66f, .3f);
        Mass(.3f, "-9,630 ~140,604 330,590 344,604 316,630 322,660 300,692 -9,692", low: .5f);
        Paste(290, 596, Ep6Grounds.TennisNet(), .1f, .8f);
        Paste(2260, 692, Fence(300, 200), .1f, .6f);
        Marram(696, .12f, 1120, 2260, 2600);
        Front(420, 1010, Grasses(700, 170, 2, wind: .8f));
        Front(2200, 1010, Grasses(600, 170, 5, wind: .8f));
    }

    /// <summary>Shut; loosened by the bust; open on the red key; empty.</summary>
    void Lion()
    {
        Lion("INT_LION_STATUE1", Ep6Statuary.Lion()).TakesTurns().Hotspot();
        var loose = Lion("INT_LION_STATUE2", Ep6Statuary.Lion()).TakesTurns().Hidden();
        loose.Hotspot(new ep6_frontyard_lion_statue2_react_Component { LookAt = loose });
        var take = new QEV_interactive_react_Component
        {
            ItemIDToCatch = "INV_REDKEY",
            SOUND_CatchingSoundID = "FX_TAKE",
            SENTENCE_POSTCATCH = "REDKEY_TAKEN",
            CrouchToCatch = false,
            DisableAfterCatch = true,
            LookAt = loose,
            Objects_To_Enable = ["INT_LION_STATUE4"],
        };
        // he is heard a second after he was pushed
        var (shut, ajar) = (Ep6Statuary.Lion(), Ep6Statuary.Lion(open: .5f, key: true));
        Lion("INT_LION_STATUE3", Ep6Statuary.Lion(open: 1, key: true))
            .State(
                "Opens",
                1.8f,
                shut,
                shut,
                shut,
                shut,
                shut,
                Ep6Statuary.Lion(open: .2f),
                ajar,
                Ep6Statuary.Lion(open: .8f, key: true),
                Ep6Statuary.Lion(open: 1, key: true)
            )
            .TakesTurns()
            .Hidden()
            .Hotspot(take);
        Lion("INT_LION_STATUE4", Ep6Statuary.Lion(open: 1)).TakesTurns().Hidden().Hotspot();
    }

    ObjectBuilder Lion(string name, Cut look) => Hang(780, 698, look, name).Size(1.3f).UsedFrom(1040, 712);
}
