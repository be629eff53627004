namespace Lantern.Rooms;

/// <summary>The town is piled up behind one low wall, and all its drains come down like a black tree to end in one drop. It is painted by day and by night.</summary>
public sealed class ep3_backstreetPipe : TownStreet
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Depth(back: 660, far: .62f, near: .76f, vanishing: 900, tone: .08f);
        Glare = 0;
        Backlight(700, 0, 1200, .1f);
        PictureGroup("backgroundDay", () => Alley(night: false));
        PictureGroup("backgroundNGT", () => Alley(night: true)).Hidden();
        Walk = "36,680 1640,680 1760,835 36,835";

        // one way out, in three turns: by day, after the drink, by night
        const string stairs = "0,120 370,120 370,655 110,670 110,835 0,835";
        LeftEdge.Within(stairs).LeadsTo<ep3_marketStreet>();
        LeftEdge.Within(stairs).LeadsTo<ep3_marketStreetNGT>().Hidden();
        LeftEdge.Within(stairs).Called("DOOR_BACKSTREETPIPE_FAKEDOOR").Hidden().LeadsTo<ep3_backstreetPipe>(graphs: BlindWay("PIPE_NO_WAY_BACK_1"));
        Paste(800, 600, Ep3Playbills.PastedOver(), .1f)
            .UsedFrom(680, 700)
            .Hotspot("INT_DECO1", new QEV_interactive_inspect_Component { SENTENCE = "PIPE_BILL_DESC" });

        Paste(1300, 290, Ep3Backstreets.Stopcock(), .05f).UsedFrom(1200, 700).Hotspot("INT_PIPE_STOPCOCK");

        // from wall to kerb, between the pipe and the way out; he falls to the left
        Area("trigger_varaza_falls", 1000, 60, new ep3_backstreetPipe_trigger_varaza_falls_Component { wp_varaza = Point(1000, 740) }).Hidden();
        Obstacle("BACKSTREETPIPE_NavObstacle", "400,600 460,600 460,860 400,860").Hidden();

        // with the pool under it
        const string spout = "1390,420 1560,420 1560,660 1594,680 1520,704 1400,702 1336,682 1370,660 1370,620 1390,620";
        var byDay = Hang(1500, 672, Ep3Backstreets.Spout().Sized(1.6f), "WaterPipeDay");
        var byNight = Hang(1500, 672, Ep3Backstreets.Spout().Sized(1.6f), "WaterPipeNGT").Tone(0).Hidden();
        var drop = Paste(1428, 530, Ep3Backstreets.Drop(), 0);
        Always(1.6f, drop.Cue.Goes(time => new(1428, 530 + 118 * MathF.Pow(MathF.Max(0, time - 1.2f) / .4f, 2))));
        Spot(spout)
            .UsedFrom(1330, 690)
            .Hotspot("INT_WATER", new QEV_interactive_inspect_Component { SENTENCE = "WATER_DESC" }, new ep3_backstreetPipe_react_water_Component())
            .Highlights(byDay);
        Spot(spout)
            .UsedFrom(1330, 690)
            .Hotspot("INT_WATER_2", new QEV_interactive_inspect_Component { SENTENCE = "WATER_DRUNK_DESC" })
            .Highlights(byDay)
            .Highlights(byNight)
            .Hidden();

        // it lifts by itself, so that he is seen to wake
        BlackSheet("Blackscreen", clear: true).Fades("Dusk", 3, 1, 0).Then("BlackScreenIn", "Dusk");
        Runs(new ep3_room_backstreetPipe_Component { Spawpoints = Spawns });
    }

    void Alley(bool night)
    {
        Mood = night ? Moods.Night : Moods.Ember;
        Heavens(1350, 300, night ? .5f : .82f, night ? .9f : 1, night ? 200 : 0);
        foreach (var (tier, tone) in new[] { .74f, .58f, .42f }.Index())
        {
            for (var house = 0; house < 6 - tier; house++)
            {
                var look = House(300, 620 + house % 3 * 70, tier * 7 + house, night ? house % 3 : 0, house % 2 == 0 ? Roof.Stepped : Roof.Pointed);
                Paste(430 + house * (150 - tier * 6), 250 + tier * 110 + house * (50 - tier * 6), tier == 0 ? look.Silhouette() : look.Unlit(), tone, .5f);
            }
        }
        Paste(1740, 560, House(300, 700, 4, 0).Unlit(), .7f, .55f);

        // the way by which he came down
        Mass(.9f, "-9,-9 400,-9 400,662 -9,662");
        Paste(300, 334, House(300, 420, 3, night ? 5 : 0).Unlit(), .7f, .26f);
        Flight("100,330 420,330", "-60,660 460,660", 18, .96f, .8f);
        Mass(night ? .6f : .76f, "400,360 900,360 900,420 1130,420 1130,480 1929,480 1929,662 400,662", low: night ? .74f : .88f, Cover.Stone);
        Mass(.14f, "400,346 914,346 914,406 1144,406 1144,466 1929,466 1929,482 1128,482 1128,422 898,422 898,362 400,362");
        Paving(Ground.Cobbles, "-9,660 1929,660 1929,1090 -9,1090", .66f, .26f);
        Shadow("400,346 560,346 700,662 420,900 -9,900 -9,662 400,662", .55f);
        Gleam(1400, 600, 900, 520, .8f);
        Shadow(1500, 672, Ep3Backstreets.Drains(), 1, -.36f, depth: .6f);
        Murk(1250, 360, 1500, .6f);
        Gleam(200, 440, 460, 700, night ? .5f : 1);
        Mass(.04f, "-9,-9 430,-9 430,200 470,230 470,668 380,668 380,330 ~330,190 ~190,120 ~50,170 -9,250", low: .1f, Cover.Stone);
        Paste(1500, 672, Ep3Backstreets.Drains(), .02f);
        Mass(.03f, "1929,-9 1760,-9 1790,300 1830,330 1830,1090 1929,1090");
        Mass(.9f, "~1340,682 ~1440,668 ~1590,678 ~1520,700 ~1400,698", low: .7f);
    }
}
