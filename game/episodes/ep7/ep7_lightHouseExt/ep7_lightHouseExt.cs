using System.Numerics;

namespace Lantern.Rooms;

/// <summary>A white tower with a red band wound round it goes up out of the picture into the rain; beside it a stair climbs a black crag.</summary>
public sealed class ep7_lightHouseExt : Ep7HillRoom
{
    protected override void Build()
    {
        Height = 1900;
        PaintTower();
        Spot("0,270 130,270 130,830 0,830").UsedFrom(130, 756).LeadsTo<ep7_map>();
        Hang(1080, 722, Ep7Tower.Door(open: false))
            .Tone(.1f)
            .UsedFrom(980, 742)
            .LeadsTo<ep7_lightHouseInt>(Ep7Tower.Door(open: true), Locked("LIGHTHOUSE_DOOR_LOCKED"))
            .AcceptsItems("CMB_LIGHTHOUSE_DOOR", ("INV_GONG", "WRONG_GONG_DOOR"), ("INV_DISH", "WRONG_DISH_DOOR"), ("INV_BRACE", "WRONG_BRACE_DOOR"));
        Paste(1040, 228, Ep7Tower.Pane(), .08f, .36f)
            .UsedFrom(940, 750)
            .Hotspot("INT_LIGHTHOUSE_WINDOW", new ep7_lighthouse_window_inspect_Component())
            .Refuses(("INV_DISH", "DISH_WITH_WINDOW"), ("INV_GONG", "DISH_WITH_WINDOW"));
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
                First_time_spawn_point = Point(220, 756),
                Room_Camera = CameraObject,
                FadeTime = 2,
            }
        );
    }

    // The double, the anchor and the place from which the stairs are used are one point.
    void AddStairs()
    {
        var foot = Point(1420, 736, "anchor_point").NotSaved();
        var climb = new ep7_lightHouseExt_lighthouseTree_door_Component
        {
            Rally_Point = foot,
            THRESHOLD = .5f,
            FadeTime = 2.2f,
        };
        Paste(1420, 736, Treads(22, 50, 35).Put(Banister(1100, 770), 20, 20), .05f, .46f)
            .UsedFrom(foot.X, foot.Y)
            .LeadsTo<ep7_lighthouseTree>(null, climb)
            .StandsOpen();
        var up = Ep7HillsCast.Steps("upstairs", (0, 0), (300, 210));
        var down = Ep7HillsCast.Steps("downstairs", (-300, 210), (0, 0)) with { Facing = Facing.Left };
        Double(foot.X, foot.Y, SecondSeasonCast.zizuvuraz, "GFX_FAKE_STAIRS_ZIZUVURAZ", Facing.Right, up, down);
    }

    // The area lies between the door and the way to the map; what falls leaves room to pass.
    void AddWickerMan()
    {
        var man = Ep7Tower.OnPole(Ep7Wicker.Man(Understudy.Keeper)).Sized(.9f);
        Group("WICKERMAN_LIGHTHOUSEEXT", Wicker(Piece(560, 724, man, "INT_WICKERMAN_LIGHTHOUSE").UsedFrom(690, 756), "WICKER_02"));
        Cut[] fire = [.. Ep7Wicker.Burning(Understudy.Keeper, 1).Select(frame => Ep7Tower.OnPole(frame).Sized(.9f))];
        var burning = Piece(560, 724, fire[0], "GFX_WICKERMAN_LIGHTHOUSEEXT_BURNING").Loops("Idle", .45f, fire);
        var (burnt, end) = (Ep7Wicker.Burnt(Understudy.Keeper).Put(Ep7Tower.Pole(), 240, 6, turn: 88).Sized(.9f), new Vector2(300, 744));
        var embers = Piece(end.X, end.Y, burnt, "GFX_WICKERMAN_EMBERS").NotSaved();
        burning.State(
            "falling",
            2.6f,
            [
                burning.Cue.Cycles(7, fire).Turns(time => 60 * MathF.Pow(MathF.Min(time, 1.2f), 2)).Fades(time => 1 - Easing.Between(time, 1.3f, 2.5f)),
                embers.Cue.Seen(1.2f),
            ]
        );
        Group("WICKERMAN_LIGHTHOUSEEXT_BURNING", burning).Hidden();
        var fallen = Piece(end.X, end.Y, burnt, "INT_WICKERMAN_FALLEN").UsedFrom(560, 766);
        Group("WICKERMAN_LIGHTHOUSEEXT_FLOOR", Wicker(fallen, "WICKER_02")).Hidden().TakesTurns();
        Obstacle("FALLEN_WICKERMAN_OBSTACLE", "180,720 500,720 500,746 180,746").Hidden();
        Switch(560, 400, "WICKERMAN_HANG_SOUND", "SFX_WICKERMAN_CREAKS", "Active", "Inactive");
        Area("TRG_LIGHTHOUSEEXT_WICKERMAN_BURNING", 800, 100, new ep7_lightHouseExt_wickerman_trigger_Component()).Hidden();
    }

    void PaintTower()
    {
        Mood = Ep7Tower.Slate;
        Depth(back: 700, far: .48f, near: .54f, tone: .06f);
        Glare = .15f;
        Heavens(380, 560, .26f, .92f);
        Billows(.36f, "-60,-880 1980,-880 1980,420 1600,330 1300,340 900,200 640,170 400,40 -60,-20", low: .62f, puff: 64);
        Billows(.4f, "-60,-880 1980,-880 1980,150 1600,60 1200,-40 800,-160 400,-190 -60,-330", low: .34f, puff: 56);
        Billows(.5f, "-60,-880 1980,-880 1980,-340 1500,-420 1000,-400 500,-560 -60,-600", low: .24f, puff: 50);
        Mass(.66f, "-9,590 ~200,560 ~480,606 ~800,570 1929,600 1929,640 -9,640");
        Mass(.94f, "-9,624 1929,624 1929,760 -9,760", low: .7f);
        Mass(.2f, "1330,730 1400,560 1470,520 1500,380 1590,300 1610,170 1700,110 1929,80 1929,740", low: .62f);
        Paste(1800, 104, Ep7Tower.GongTree(), .14f, .4f).Flip();
        Paste(1060, 724, Ep7Tower.Shaft(), .9f);
        Paste(1060, 724, Ep7Tower.Bands(), .12f);
        Shadow(Ep7Tower.ShadedSide(1060, 724), .4f);
        Paste(1060, -500, Ep7Tower.Crown(), .06f, .86f);
        Mass(.05f, "1500,740 1929,430 1929,740");
        Paving(Ground.Cobbles, "-9,722 1929,722 1929,1090 -9,1090", .56f, .16f);
        foreach (var (x, y, wings) in new[] { (700, -420, 1f), (560, -300, -.4f), (1420, -160, .5f), (740, 90, 1f) })
            Paste(x, y, FlyingCrow(wings), .06f, .36f);
        Paste(60, 724, Moorings(2, 300), .08f, .4f);
        foreach (var (x, y) in new[] { (63, 606), (177, 620), (1428, 636) })
            Paste(x, y, Crow(), .05f, .5f);
        Particles(960, -820, Weather.Rain(1920, 1640));
        (Walk, FloorMaterial) = ("60,730 1460,730 1520,800 60,800", "FS_GRAVEL");
    }
}
