namespace Lantern.Rooms;

/// <summary>The forecourt at the foot of the lighthouse, with a wicker man on a pole and stairs up to a tree.</summary>
public sealed class ep7_lightHouseExt : Ep7HillRoom
{
    protected override void Build()
    {
        Height = 1900;
        OpenCountry(1000);
        LeftEdge.LeadsTo<ep7_map>();
        Stand(1050, Lighthouse(1500, lit: false));
        ServiceDoor<ep7_lightHouseInt>(1050, Locked("LIGHTHOUSE_DOOR_LOCKED"))
            .AcceptsItems("CMB_LIGHTHOUSE_DOOR", ("INV_GONG", "WRONG_GONG_DOOR"), ("INV_DISH", "WRONG_DISH_DOOR"), ("INV_BRACE", "WRONG_BRACE_DOOR"));
        Hang(1050, 200, RoundWindow(50)).Hotspot("INT_LIGHTHOUSE_WINDOW", new ep7_lighthouse_window_inspect_Component());
        AddStairs();
        AddWickerMan();
        CameraObject
            .State("Travelling", 7, [CameraObject.Cue.Goes((0, 960, -270), (1, 960, -270), (6.5f, 960, 540))])
            .Raises("Travelling", 4.4f, "ShowInventory")
            .Raises("Travelling", 6.8f, "FollowPlayer");
        Runs(
            new ep7_room_lightHouseExt_Component
            {
                SpawnPoints = Spawns,
                First_time_spawn_point = Point(220, 740),
                Room_Camera = CameraObject,
                FadeTime = 2,
            }
        );
    }

    // The double, the anchor and the place from which the stairs are used are one point.
    void AddStairs()
    {
        var foot = Point(1420, 670, "anchor_point").NotSaved();
        var climb = new ep7_lightHouseExt_lighthouseTree_door_Component
        {
            Rally_Point = foot,
            THRESHOLD = .5f,
            FadeTime = 2.2f,
        };
        Stand(1640, Stairs(8)).UsedFrom(foot.X, foot.Y).LeadsTo<ep7_lighthouseTree>(null, climb).StandsOpen();
        var up = Ep7HillsCast.Steps("upstairs", (0, 0), (300, 210));
        var down = Ep7HillsCast.Steps("downstairs", (-300, 210), (0, 0)) with { Facing = Facing.Left };
        Double(foot.X, foot.Y, SecondSeasonCast.zizuvuraz, "GFX_FAKE_STAIRS_ZIZUVURAZ", Facing.Right, up, down);
    }

    // The area lies between the door and the way to the map; what falls leaves room to pass.
    void AddWickerMan()
    {
        Group("WICKERMAN_LIGHTHOUSEEXT", Wicker(Stand(560, Ep7Hills.WickerMan(), "INT_WICKERMAN_LIGHTHOUSE"), "WICKER_02"));
        var burning = Stand(560, Ep7Hills.WickerMan(burning: true), "GFX_WICKERMAN_LIGHTHOUSEEXT_BURNING");
        burning.State("falling", 1.2f, [burning.Cue.Turns(time => 58 * time * time)]);
        Group("WICKERMAN_LIGHTHOUSEEXT_BURNING", burning).Hidden();
        Group("WICKERMAN_LIGHTHOUSEEXT_FLOOR", Wicker(Stand(420, Ep7Hills.WickerMan().Darker(.6f).Fallen(), "INT_WICKERMAN_FALLEN"), "WICKER_02"))
            .Hidden()
            .TakesTurns();
        Obstacle("FALLEN_WICKERMAN_OBSTACLE", "300,640 580,640 580,668 300,668").Hidden();
        Switch(560, 400, "WICKERMAN_HANG_SOUND", "SFX_WICKERMAN_CREAKS", "Active", "Inactive");
        Area("TRG_LIGHTHOUSEEXT_WICKERMAN_BURNING", 800, 100, new ep7_lightHouseExt_wickerman_trigger_Component()).Hidden().TriggeredOnlyBy("Player");
    }
}
