namespace Lantern.Rooms;

/// <summary>At the bottom of the town all its drains climb down one wall, and end in one drop. It is painted twice, by day and by night.</summary>
public sealed class ep3_backstreetPipe : TownStreet
{
    protected override void Build()
    {
        Mood = Moods.Noon;
        Depth(back: 660, far: .62f, near: .76f, vanishing: 900, tone: .08f);
        Glare = 0;
        Backlight(700, 0, 1200, .1f);
        PictureGroup("backgroundDay", () => Alley(night: false));
        PictureGroup("backgroundNGT", () => Alley(night: true)).Hidden();
        Walk = "36,680 1640,680 1760,835 36,835";

        // one way out, in three turns: by day, after the drink, by night
        LeftEdge.LeadsTo<ep3_marketStreet>();
        LeftEdge.LeadsTo<ep3_marketStreetNGT>().Hidden();
        LeftEdge.Called("DOOR_BACKSTREETPIPE_FAKEDOOR").Hidden().LeadsTo<ep3_backstreetPipe>(graphs: BlindWay("PIPE_NO_WAY_BACK_1"));
        Paste(760, 570, Ep3Playbills.PastedOver(), .1f)
            .UsedFrom(620, 700)
            .Hotspot("INT_DECO1", new QEV_interactive_inspect_Component { SENTENCE = "PIPE_BILL_DESC" });

        Paste(1300, 290, Ep3Backstreets.Stopcock(), .05f).UsedFrom(1200, 700).Hotspot("INT_PIPE_STOPCOCK");

        // from wall to kerb, between the pipe and the way out; he falls to the left
        Area("trigger_varaza_falls", 1000, 60, new ep3_backstreetPipe_trigger_varaza_falls_Component { wp_varaza = Point(1000, 740) }).Hidden();
        Obstacle("BACKSTREETPIPE_NavObstacle", "400,600 460,600 460,860 400,860").Hidden();

        const string spout = "1390,420 1560,420 1560,670 1390,670";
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
        Mood = night ? Moods.Night : Moods.Noon;
        Heavens(200, 500, night ? .45f : .8f, night ? .8f : .98f, night ? 200 : 0);

        // the way by which he came down
        Paste(320, 334, House(300, 420, 3, night ? 5 : 0).Unlit(), .62f, .26f);
        Paste(10, 560, House(300, 640, 8, night ? 2 : 0, Roof.Stepped).Unlit(), .45f, .5f);
        Flight("100,330 420,330", "-60,660 460,660", 18, .92f, .7f);
        Mass(.4f, "400,-9 1929,-9 1929,662 400,662", low: .6f, Cover.Stone);
        Mass(.14f, "-9,-9 470,-9 470,662 380,662 380,330 ~330,190 ~190,120 ~50,170 -9,250", low: .26f);
        Paving(Ground.Cobbles, "-9,660 1929,660 1929,1090 -9,1090", .6f, .34f);
        Shadow(1470, 690, Ep3Backstreets.Drains(), 1, 1, depth: .4f);
        Ray(night ? "1250,0 1560,0 1600,770 ~1150,820 700,790" : "620,0 1080,0 1720,750 ~1400,790 1050,750", night ? .55f : .75f, .7f);
        Murk(night ? 900 : 1100, 440, 1250, .85f);
        Shadow("470,640 1929,640 1929,664 470,664", .45f);
        Gleam(200, 440, 420, 620, night ? .4f : .9f);
        Paste(1500, 672, Ep3Backstreets.Drains(), .08f);
        Mass(.03f, "1929,-9 1760,-9 1790,300 1830,330 1830,1090 1929,1090");
        Mass(.9f, "~1360,694 ~1450,682 ~1570,692 ~1500,712 ~1400,710", low: .7f);
    }
}
