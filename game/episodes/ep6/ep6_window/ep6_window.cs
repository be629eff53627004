namespace Lantern.Rooms;

/// <summary>Through the attic's great port: the oak as an arm that points at its own root, and the five ladies on their terrace over the sea.</summary>
public sealed class ep6_window : CloseUp
{
    protected override void Build()
    {
        (Mood, Glare) = (Ep6HouseMoods.Salt, .3f);
        Heavens(1300, 120, .6f, .95f);

        Mass(.5f, "0,150 1920,150 1920,700 0,700", low: .26f);
        Gleam(1300, 170, 900, 160, .7f);
        Paste(1330, 236, Ship(lit: false).Muted(), .3f, .09f);
        Mass(.16f, "0,300 ~500,290 ~860,380 ~1300,370 ~1700,450 1920,620 1920,1080 0,1080");
        Mass(.82f, "0,250 ~500,250 ~860,350 ~1300,350 ~1690,440 1920,660 1920,1080 0,1080", low: .66f);
        Paste(1340, 640, new Cut().Oval(0, 0, 390, 170).Tone(.26f).Oval(0, 0, 378, 160).Shade.Ring(0, 0, 250, 3, 100), .58f);
        Paste(0, 0, Rods(), .2f);
        Shadow(400, 740, Ep6Grounds.Oak(), .8f, -.3f, depth: .25f);
        Gleam(800, 720, 340, 170, .9f);
        Paste(816, 730, Ep6Grounds.Root(), .06f, .6f);
        Paste(400, 746, new Cut().Taper(26, 14, "80,4 ~200,-6 ~260,14 320,16"), .06f);
        Paste(940, 290, Ep6Grounds.Gull(), .95f);
        Frame(.04f, 1080, "~960,30 ~1560,130 ~1840,500 ~1560,900 ~960,1010 ~360,900 ~110,500 ~360,130", gilt: true);
        Hang(400, 746, Ep6Grounds.Oak()).Size(.8f).Tone(.06f).Hotspot("INT_WINDOW_TREE", new ep6_window_tree_inspect_Component());
        Statue(2, 1150, 560);
        Statue(3, 1530, 540);
        Statue(5, 1310, 690);
        Statue(1, 1030, 710);
        Statue(4, 1680, 720);
        WayBack<ep6_attic>();
        Always(1, ManorNight.Over(BlackSheet("GFX_NIGHT", clear: true)));
        Runs(new ep6_room_window_Component());
    }

    static Cut Rods() =>
        new Cut().Line(4, "1030,-706 900,-1080").Line(4, "1150,-556 1100,-1080").Line(4, "1530,-536 1480,-1080").Line(4, "1680,-716 1600,-1080");

    void Statue(int number, int x, int y)
    {
        var (up, down) = Ep6Statuary.Poses(number);
        var look = new ep6_switch_inspect_Component
        {
            SWITCH = $"SWITCH_{number}_STATE",
            SENTENCE_POSE_A = $"STATUE{number}_UP",
            SENTENCE_POSE_B = $"STATUE{number}_DOWN",
            HideInventory = true,
        };
        Hang(x, y, up, $"GFX_WINDOW_STATUE{number}")
            .Size(number == 5 ? .72f : .52f)
            .Tone(.26f)
            .State("PoseA", .1f, up)
            .State("PoseB", .1f, down)
            .Hotspot($"INT_WINDOW_STATUE{number}", look);
    }
}
