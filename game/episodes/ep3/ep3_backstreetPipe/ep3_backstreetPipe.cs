namespace Lantern.Rooms;

/// <summary>A blind alley at the bottom of the town, where a pipe drips; it is painted twice, by day and by night.</summary>
public sealed class ep3_backstreetPipe : TownStreet
{
    protected override void Build()
    {
        Houses(30, night: false);
        PictureGroup("backgroundDay", () => Clouds(170, .86f));
        PictureGroup("backgroundNGT", () => Houses(30)).Hidden();

        // one way out, in three turns: by day, after the drink, by night
        LeftEdge.LeadsTo<ep3_marketStreet>();
        LeftEdge.LeadsTo<ep3_marketStreetNGT>().Hidden();
        LeftEdge.Called("DOOR_BACKSTREETPIPE_FAKEDOOR").Hidden().LeadsTo<ep3_backstreetPipe>(graphs: NoWay("PIPE_NO_WAY_BACK_1"));
        Hang(620, 420, Clippings()).Hotspot("INT_DECO1", new QEV_interactive_inspect_Component { SENTENCE = "PIPE_BILL_DESC" });

        // from wall to kerb, between the pipe and the way out; he falls to the left
        Area("trigger_varaza_falls", 1000, 60, new ep3_backstreetPipe_trigger_varaza_falls_Component { wp_varaza = Point(1000, 740) }).Hidden();
        Obstacle("BACKSTREETPIPE_NavObstacle", "400,600 460,600 460,860 400,860").Hidden();

        const string spout = "1480,440 1640,440 1640,640 1480,640";
        var byDay = Stand(1550, Ep3Streets.WaterPipe(), "WaterPipeDay");
        var byNight = Stand(1550, Ep3Streets.WaterPipe(), "WaterPipeNGT").Hidden();
        Spot(spout)
            .UsedFrom(1440, 660)
            .Hotspot("INT_WATER", new QEV_interactive_inspect_Component { SENTENCE = "WATER_DESC" }, new ep3_backstreetPipe_react_water_Component())
            .Highlights(byDay);
        Spot(spout)
            .UsedFrom(1440, 660)
            .Hotspot("INT_WATER_2", new QEV_interactive_inspect_Component { SENTENCE = "WATER_DRUNK_DESC" })
            .Highlights(byDay)
            .Highlights(byNight)
            .Hidden();

        // it lifts by itself, so that he is seen to wake
        BlackSheet("Blackscreen", clear: true).Fades("Dusk", 3, 1, 0).Then("BlackScreenIn", "Dusk");
        Runs(new ep3_room_backstreetPipe_Component { Spawpoints = Spawns });
    }
}
