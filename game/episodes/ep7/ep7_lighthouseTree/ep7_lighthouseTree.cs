namespace Lantern.Rooms;

/// <summary>A hilltop with one tree, level with the keeper's window.</summary>
public sealed class ep7_lighthouseTree : Ep7HillRoom
{
    protected override void Build()
    {
        OpenCountry(700);
        LeftEdge.LeadsTo<ep7_lightHouseExt>();
        Mass(.3f, "1380,640 1420,-10 1800,-10 1840,640", cover: Cover.Stone);
        AddKeeper();
        Stand(640, Tree(640, 7))
            .UsedFrom(560, 700)
            .Hotspot("INT_LIGHTHOUSETREE")
            .AcceptsItems("CMB_LIGHTHOUSETREE", ("INV_DISH", "WRONG_DISH_TREE"), ("INV_RIBBON", "WRONG_RIBBON_TREE"), ("INV_HOOK", "WRONG_HOOK_TREE"));

        // The gong hangs clear of the tree's own hot spot, and the double stands within reach of it.
        var gong = Hang(960, 440, Ep7HillItems.Gong(), "GFX_GONG").State("idle", .1f, Ep7HillItems.Gong());
        gong.State("gong-hit", 2, [gong.Cue.Turns(time => 9 * (2 - time) * MathF.Sin(12 * time))]);
        var strike = Spot("900,320 1020,320 1020,460 900,460")
            .UsedFrom(850, 680)
            .Hotspot("INT_GONG", new ep7_lighthouseTree_gong_react_Component())
            .Highlights(gong);
        Group("GONG", gong, strike).Hidden();
        var blow = new Move("zizuvuraz_hit_gong", 2.2f, Pose.Idle, Pose.Talk, Pose.Reach, Pose.Talk, Pose.Idle);
        Double(850, 680, SecondSeasonCast.zizuvuraz, "GFX_GONG_FAKE_ZIZUVURAZ", Facing.Right, blow);
        Runs(new ep7_room_lighthouseTree_Component { SpawnPoints = Spawns, TimeAbsent = 4 });
    }

    // He stays longer than the walk to the gong and the blow together, and must be plainly seen from there.
    void AddKeeper()
    {
        const string Pane = "1520,170 1700,170 1700,430 1520,430";
        var window = Hang(1610, 430, SashWindow());
        var keeper = Hang(1610, 420, Ep7HillsCast.Keeper.Figure.Draw(Pose.Idle).Sized(.55f), "GFX_KEEPER_AT_WINDOW").Flip().Tone(.05f);
        var look = Spot(Pane).Hotspot("INT_LHKEEPER_WINDOW", new ep7_lighthouse_window_inspect_Component()).WithoutWalking().Highlights(window);
        Group("LHKEEPER", keeper, look)
            .State("Right", 7, [keeper.Cue.Seen(0, 7)])
            .State("Absent", .1f, [keeper.Cue.Fades(_ => 0)])
            .State("Disabled", .1f, [keeper.Cue.Fades(_ => 0)])
            .With(new ObjectStates { States = ["Absent", "Right", "Disabled"] });
        Spot(Pane).Hotspot("INT_LHKEEPER_WINDOW_AFTER_SOLVE").WithoutWalking().Highlights(window).Hidden().TakesTurns();
    }
}
