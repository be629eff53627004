/*
 * Builds the hill room with the tree, the gong and the keeper's window, and hands its timing to
 * ep7_room_lighthouseTree. Build paints the scenery first, because PaintCrag returns the trunk
 * that the tree's spot highlights. AddKeeper makes the LHKEEPER group, whose states the room graph
 * switches and the gong graph reads. Names of objects, states and moves tie this class to those
 * graphs, so a rename must be made on both sides.
 */
namespace Lantern.Rooms;

/// <summary>High above the mist a black tree holds out one long bough, under the rain clouds, to the keeper's window.</summary>
public sealed class ep7_lighthouseTree : Ep7HillRoom
{
    protected override void Build()
    {
        var tree = PaintCrag();
        Spot("0,270 130,270 130,830 0,830").UsedFrom(130, 772).LeadsTo<ep7_lightHouseExt>();
        AddKeeper();
        Spot("400,700 400,300 1020,310 1020,372 620,390 560,480 540,700")
            .UsedFrom(680, 716)
            .Hotspot("INT_LIGHTHOUSETREE")
            .AcceptsItems("CMB_LIGHTHOUSETREE", ("INV_DISH", "WRONG_DISH_TREE"), ("INV_RIBBON", "WRONG_RIBBON_TREE"), ("INV_HOOK", "WRONG_HOOK_TREE"))
            .Highlights(tree);

        // The gong hangs clear of the tree's own hot spot, and the double stands within reach of it.
        var gong = Piece(962, 350, Ep7Tower.HungGong(), "GFX_GONG");
        gong.State("idle", .1f, [gong.Cue.Turns(_ => 0)]);
        gong.State("sways", 2, [gong.Cue.Turns(time => 4 * (2 - time) * MathF.Sin(5 * time))]).Then("sways", "Idle");
        // The sine is 0 at the start, and 2 - time reaches 0 as the state ends, so the gong leaves
        // from rest and comes back to it; the factor falls from 18 to 0. The crows are cues of
        // this state and fly up with the blow.
        gong.State("gong-hit", 2, [gong.Cue.Turns(time => 9 * (2 - time) * MathF.Sin(12 * time)), .. Startled()]);
        // right before it, on the lake's side
        Point(872, 712, "UNDER_BOUGH").NotSaved();
        var strike = Spot("892,420 1032,420 1032,572 892,572")
            .UsedFrom(810, 712)
            .Hotspot("INT_GONG", new ep7_lighthouseTree_gong_react_Component())
            .Highlights(gong);
        Group("GONG", gong, strike).Hidden();
        // GongGraph asks for this move by name. Reach is the middle one of five poses, and half of
        // 2.2 seconds is 1.1, the delay after which Ring plays the sound; a new length needs new
        // delays there.
        var blow = new Move("zizuvuraz_hit_gong", 2.2f, Pose.Idle, Pose.Talk, Pose.Reach, Pose.Talk, Pose.Idle);
        // Stands on the point that the gong's spot sends him to, so the change from player to
        // double makes no jump.
        Double(810, 712, SecondSeasonCast.zizuvuraz, "GFX_GONG_FAKE_ZIZUVURAZ", Facing.Right, blow);
        Runs(new ep7_room_lighthouseTree_Component { SpawnPoints = Spawns, TimeAbsent = 4 });
    }

    // He stays longer than the walk to the gong and the blow together, and must be plainly seen from there.
    void AddKeeper()
    {
        const string Pane = "1530,200 1790,200 1790,540 1530,540";
        var window = Paste(1660, 540, Ep7Tower.Pane(), .06f);
        var keeper = Piece(1676, 534, Ep7Tower.KeeperAtSill().Sized(1.2f), "GFX_KEEPER_AT_WINDOW", .04f).Flip();
        var look = Spot(Pane)
            .Hotspot("INT_LHKEEPER_WINDOW", new ep7_lighthouse_window_inspect_Component())
            .Refuses(("INV_DISH", "DISH_WITH_WINDOW"), ("INV_GONG", "DISH_WITH_WINDOW"))
            .WithoutWalking()
            .Highlights(window);
        // The room graph waits out the 7 seconds of Right, then 4 seconds of TimeAbsent, so one
        // round takes about 11.
        Group("LHKEEPER", keeper, look)
            .State("Right", 7, [keeper.Cue.Seen(0, 7)])
            .State("Absent", .1f, [keeper.Cue.Fades(_ => 0)])
            .State("Disabled", .1f, [keeper.Cue.Fades(_ => 0)])
            .With(new ObjectStates { States = ["Absent", "Right", "Disabled"] });
        // he turns from the window, and on his way down his lamp passes two slits
        var leaving = Piece(1676, 534, Ep7Tower.KeeperAtSill().Sized(1.2f), "GFX_KEEPER_LEAVING", .04f).Flip().NotSaved();
        // He fades out over .7 seconds while moving 40 to the right. The cue is played as part of
        // the lamp's GoesDown state.
        var turns = leaving.Cue.Fades(time => 1 - Easing.Between(time, 0, .7f)).Goes((0, 1676, 534), (.7f, 1716, 540));
        // The slits are lit from 1 to 2.7 and from 3 to 4.7, inside the 5 seconds. The event at .1
        // reaches LeaveWindow in the room graph, which ends the keeper's rounds.
        Point(1660, 540, "GFX_KEEPER_LAMP")
            .State("GoesDown", 5, [turns, Passes(1816, 716, 1), Passes(1580, 800, 3)])
            .Raises("GoesDown", .1f, "KEEPER_LEAVES_WINDOW");
        // Covers the same pane as the first look, and stays hidden until BeLetIn enables it.
        Spot(Pane).Hotspot("INT_LHKEEPER_WINDOW_AFTER_SOLVE").WithoutWalking().Highlights(window).Hidden().TakesTurns();
    }

    Cue Passes(float x, float y, float at)
    {
        // The dark slit stays in place; the lit one shows there for 1.7 seconds from the given
        // time.
        Paste(x, y, Slit(lit: false), .06f);
        return Paste(x, y, Slit(lit: true), .06f).Cue.Seen(at, at + 1.7f, .5f);
    }

    static Cut Slit(bool lit)
    {
        var slit = new Cut().Shape("-17,0 17,0 17,96 ~0,116 -17,96");
        return lit ? slit.Flame.Shape("-9,7 9,7 9,94 ~0,104 -9,94").Lamp(0, 50, 120, .7f) : slit;
    }

    /// <summary>Crows that nobody had noticed in the tree.</summary>
    Cue[] Startled() =>
        [
            .. Enumerable
                .Range(0, 5)
                .Select(bird =>
                    Paste(430 + bird * 60, 330 - bird * 23 % 60, FlyingCrow(1), .05f, .5f)
                        .Cue.Seen(bird * .07f, 1.9f, .1f)
                        .Cycles(9, FlyingCrow(1), FlyingCrow(-.4f))
                        .Goes((0, 430 + bird * 60, 330 - bird * 23 % 60), (1, 300 + bird * 90, 170 - bird * 31 % 70), (1.9f, 40 + bird * 130, -90))
                ),
        ];

    ObjectBuilder PaintCrag()
    {
        Mood = Ep7Tower.Slate;
        Depth(back: 690, far: .66f, near: .7f, tone: .05f);
        Glare = .15f;
        Heavens(900, 560, .26f, .92f);
        Billows(.4f, "-60,-60 1980,-60 1980,190 1500,240 1100,210 700,250 300,300 -60,260", low: .54f, puff: 64);
        Billows(.26f, "-60,-60 1980,-60 1980,60 1500,110 1000,70 500,130 -60,90", low: .4f, puff: 56);
        Billows(.8f, "-60,640 300,600 700,670 1100,650 1500,590 1980,620 1980,1100 -60,1100", low: .6f, puff: 40);
        Billows(.58f, "900,780 1150,740 1400,700 1980,700 1980,1100 900,1100", low: .36f, puff: 44);
        Mass(.88f, "1470,-9 1929,-9 1929,1090 1400,1090", low: .66f, Cover.Stone);
        Mass(.96f, "1470,-9 1500,-9 1440,1090 1400,1090", low: .7f);
        Paste(1400, 1080, new Cut().Accent.Shape("62,960 ~300,990 530,1080 70,1080").Shape("16,250 ~280,290 530,420 530,500 ~280,400 24,370"), .2f);
        Mass(.06f, "-9,770 ~250,724 ~500,696 ~900,700 1130,694 1170,712 1110,750 1090,820 1010,880 1040,1090 -9,1090", low: .02f);
        foreach (var (x, y) in new[] { (240, 730), (660, 700), (1040, 700) })
            Paste(x, y, Grasses(220, 36, x, wind: .6f), .05f);
        Paste(-10, 780, Banister(300, 56), .05f, .6f);
        (Walk, FloorMaterial) = ("60,764 260,730 500,716 700,702 1080,702 1060,736 500,750 60,796", "FS_GRASS");
        Particles(960, 0, Weather.Rain(1920));
        Paste(470, 700, Ep7Tower.Twigs(), .04f);
        return Paste(470, 700, Ep7Tower.Trunk(), .05f);
    }
}
