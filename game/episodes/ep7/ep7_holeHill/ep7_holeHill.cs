namespace Lantern.Rooms;

/// <summary>On a round hill at nightfall a bench faces a hole, from which lamplight goes up to the stars.</summary>
public sealed class ep7_holeHill : Ep7HillRoom
{
    static readonly Cut[] reading = [Ep7Prompting.Reader(drinks: false).Sized(1.3f), Ep7Prompting.Reader(drinks: true).Sized(1.3f)];
    static readonly Cut[] listening = [Ep7Prompting.Child(looksUp: false), Ep7Prompting.Child(looksUp: true)];

    protected override void Build()
    {
        Mood = Ep7Moor.Gloaming;
        Depth(back: 600, far: .42f, near: .48f, tone: .05f);
        Heavens(960, 740, .2f, .96f, stars: 160);
        Clouds(470, .74f, 5, 6);
        Paste(380, 210, Crescent(44), .9f);
        Mass(.6f, "-9,690 ~200,650 ~600,720 ~1400,720 ~1700,660 1929,680 1929,900 -9,900", low: .44f);
        Ray("930,612 1090,612 1290,0 730,0", .55f, .05f, warm: true);
        Ray("970,612 1050,612 1110,0 910,0", .4f, 0, warm: true);
        Mass(.22f, "-9,800 ~300,716 ~640,620 ~1000,586 ~1340,622 ~1660,720 1929,796 1929,1090 -9,1090", low: .04f);
        Mass(.44f, "-9,812 ~300,732 ~640,650 ~1000,640 ~1340,650 ~1660,736 1929,808 1929,830 ~1660,758 ~1340,674 ~1000,664 ~640,674 ~300,754 -9,834", low: .3f);
        Gleam(1010, 620, 800, 240, .8f, warm: true);
        foreach (var (x, y) in new[] { (420, 684), (860, 598), (1170, 602), (1520, 678) })
            Paste(x, y, new Cut().Put(Grasses(150, 30, x), turn: (1000 - x) / 34f), .14f);
        foreach (var (x, y, wings) in new[] { (930, 300, 1f), (1090, 220, -.4f), (990, 130, .5f), (1130, 90, 1f) })
            Paste(x, y, FlyingCrow(wings), .08f, y / 900f + .14f);
        Particles(1010, 600, Weather.Sparks(420));
        (Walk, FloorMaterial) = (
            "40,796 300,726 640,644 1000,636 1340,644 1660,730 1880,790 1880,820 1660,762 1340,678 1000,668 640,678 300,758 40,826",
            "FS_GRASS"
        );
        Spot("1780,270 1920,270 1920,830 1780,830").UsedFrom(1790, 780).LeadsTo<ep7_map>();
        Spot("0,270 140,270 140,830 0,830").UsedFrom(130, 788).LeadsTo<ep7_rocksHill>();
        Hang(690, 616, Ep7Moor.Bench().Sized(1.15f)).UsedFrom(700, 648).Hotspot("INT_HOLEHILL_BENCH", new ep7_holeHill_bench_inspect_Component());
        var seated = Pose.Seated with { Rise = 44 };
        Double(
            700,
            648,
            SecondSeasonCast.zizuvuraz,
            "GFX_RESTING",
            Facing.Right,
            new("Sits down", .8f, Pose.Idle, seated),
            new("Gets up", .8f, seated, Pose.Idle)
        );

        var look = new ep7_holehill_hole_inspect_Component
        {
            Sentence = "HOLE_DESC",
            Pre_image_delay = .8f,
            Post_image_delay = .4f,
            COUNTS = 4,
            Sprite = WhatAnswers(Card("GFX_HOLE_CLOSE_UP", Ep7Moor.DownTheHole()).HeldUp()),
        };
        ViewText("hole-voices", 960, 1015, 1300, 120, 40).NotSaved();
        Hang(1010, 620, Ep7Moor.Hole().Sized(1.2f))
            .UsedFrom(860, 650)
            .Hotspot("INT_HOLE", look)
            .AcceptsItems("CMB_HOLE", ("INV_DISH", "WRONG_DISH_HOLE"), ("INV_COIN", "WRONG_COIN_HOLE"), ("INV_RIBBON", "WRONG_RIBBON_HOLE"));
        var dish = At(1220, 630, Ep7Moor.DishOnGrass(), "GFX_DISH").Flat().Size(1.5f).UsedFrom(1290, 656).Within("1150,570 1290,570 1290,650 1150,650");
        dish.Hotspot(
            "INT_DISH",
            new ep7_holehill_dish_react_Component
            {
                LookAt = dish,
                ItemIDToCatch = "INV_DISH",
                DishTexture = FullImage(Ep7HillItems.Dish().Sized(6)),
            }
        );
        Runs(new ep7_room_holeHill_Component { SpawnPoints = Spawns });
    }

    /// <summary>As long as the voices and in step with their captions: a man reads, stops to drink, and a child looks up.</summary>
    ObjectBuilder WhatAnswers(ObjectBuilder view)
    {
        const float Out = 33.2f;
        var floor = Below(0, 0, Ep7Prompting.Floor());
        var reader = Below(0, 20, reading[0]);
        var leaf = Below(0, 20, Ep7Prompting.TurningLeaf().Sized(1.3f));
        var child = Below(0, 0, listening[0]);
        Cue[] others = [.. Enumerable.Range(0, 7).Select(Other)];
        return view.State(
            "Answers",
            Out,
            [
                view.Cue.Grows(time => 1 + .5f * Easing.Between(time, .4f, 4)),
                floor.Cue.Seen(2.4f, Out, 1.4f).Turns(time => time * .5f),
                reader.Cue.Seen(2.4f, Out, 1.4f).Looks(time => reading[time is > 14 and < 16.4f ? 1 : 0]).Turns(time => 1.5f * MathF.Sin(time)),
                leaf.Cue.Fades(time => time is > 3.6f and < 14 or > 16.8f and < 24 && time % 3.1f < .3f ? 1 : 0),
                child
                    .Cue.Seen(22.6f, Out, .8f)
                    .Looks(time => listening[time > 27.2f ? 1 : 0])
                    .Goes((22.6f, 1520, 190), (24.4f, 1290, 390), (27, 1280, 400), (31, 1262, 410)),
                .. others,
            ]
        );

        Cue Other(int number)
        {
            var angle = number * 2.4f + .6f;
            var from = 30.4f + number * .35f;
            return Below(560 * MathF.Cos(angle), 350 * MathF.Sin(angle), Ep7Prompting.Child(looksUp: true)).Cue.Seen(from, Out, .3f);
        }

        ObjectBuilder Below(float x, float y, Cut cut) => Hang(960 + x, 500 + y, cut).Size(1.5f).Tone(.05f).FixedToCamera().OverAll();
    }
}
