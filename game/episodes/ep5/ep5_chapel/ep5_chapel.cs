using System.Numerics;

namespace Lantern.Rooms;

/// <summary>In a roofless chapel a half-glazed window throws its light on a kneeling woman; the far end is dark until she or the crow is disturbed.</summary>
public sealed class ep5_chapel : RoomScene
{
    protected override void Build()
    {
        Mood = Ep5CityMoods.Vespers;
        Depth(back: 680, far: .7f, near: .84f, vanishing: 700, tone: .1f);
        FloorMaterial = "Stone";
        PaintRuin();
        Paste(560, 290, Ep5Chapel.Judgement(), .08f, .84f).UsedFrom(600, 720).Hotspot("INT_CHAPEL_WINDOW");
        Spot("470,570 780,570 780,684 470,684").UsedFrom(420, 730).Hotspot("INT_CHAPEL_PEWS");
        Walk = "40,690 1860,690 1860,835 40,835";
        LeftEdge.Exits<ep5_street>();
        var whole = Point(960, 540).With(Ep5Views.Bounds(1920));
        AddCandles();
        AddWoman(whole);
        AddCrow(whole);
        AddFarEnd();
        Runs(
            new ep5_room_chapel_Component
            {
                Spawn_Points = Spawns,
                CameraBounds = whole,
                AmbientSource = Point(560, 290).AudibleWithin(),
                PrayerSource = Point(1000, 700).AudibleWithin(2400),
            }
        );
    }

    void PaintRuin()
    {
        Heavens(900, 300, .62f, .95f);
        Clouds(150, .95f, 3);
        foreach (var x in new[] { 1010, 1170, 1330, 1490 })
            Paste(x, 380, new Cut().Line(12, (0, 0), (90 - x % 7 * 8, 200 + x % 9 * 20)), .3f);
        Mass(
            .14f,
            "-9,680 -9,330 200,300 560,-10 800,190 806,250 860,262 872,330 950,350 1130,366 1150,320 1290,310 1310,220 1420,200 1440,110 1600,80 1620,-9 1929,-9 1929,680",
            low: .76f,
            Cover.Stone
        );
        Paste(20, 684, Ivy(520, 3), .3f, .8f);
        Paste(1570, 684, Ivy(760, 6), .1f, .8f);
        Paving(Ground.Slabs, "0,680 1920,680 1920,1080 0,1080", .6f, .26f);
        Murk(860, 420, 1350, .7f);
        Ray("440,410 690,170 1180,740 760,790", .5f, .35f);
        Gleam(1560, 600, 700, 400, .3f);
        Gleam(960, 730, 620, 170, .8f);
        Gleam(330, 560, 460, 420, .45f, warm: true);
        Paste(1500, 684, Grasses(700, 60, 4), .08f);
        foreach (var x in new[] { 510, 620, 730 })
            Paste(x, 686, Ep5Chapel.Pew(), .2f, .74f);
    }

    void AddCandles()
    {
        var stand = Stand(330, Ep5Chapel.CandleStand())
            .Within("230,470 430,470 430,684 230,684")
            .UsedFrom(460, 720)
            .Hotspot("INT_CHAPEL_CANDLES", new ep5_chapel_candle_Component())
            .Refuses(("INV_CYPHER", "PAPER_WITH_STUBS"), ("INV_CYPHER_RIGHT", "PAPER_WITH_STUBS"));
        stand.Object.Get<InteractiveObject>()!.AutoChangeToReact = true;
        Hang(330, 548, Candle(60), "vela4");
        Hang(330, 552, new Cut().Flame.Box(-16, 0, 32, 7, 3), "SCN_ALTAR");
    }

    void AddWoman(ObjectBuilder bounds)
    {
        var (praying, sinking, fallen) = (
            Ep5CityPeople.PrayingWoman.Draw(Pose.Praying),
            Ep5CityPeople.PrayingWoman.Draw(Pose.Kneeling with { Lean = 44, Nod = 30 }),
            Ep5CityPeople.PrayingWoman.Draw(Pose.Lying)
        );
        Cut Prays(float lean) => Ep5CityPeople.PrayingWoman.Draw(Pose.Praying with { Lean = lean });
        Cut Falls(float part) => Ep5CityPeople.PrayingWoman.Draw(Pose.Mix(Pose.Kneeling with { Lean = 44, Nod = 30 }, Pose.Lying, part));
        var woman = At(960, 740, praying, "SCN_PRAYER")
            .Flat()
            .States(("prayer_praying", praying), ("prayer_falling", sinking), ("prayer_fallen", fallen))
            .Loops("prayer_praying", 5, praying, praying, praying, Prays(13), Prays(16), Prays(13))
            .State("prayer_falling", 1, praying, sinking, sinking, sinking, Falls(.2f), Falls(.45f), Falls(.75f), fallen);

        // her head is spoken to, her shawl is touched: the two must not overlap
        Spot("930,490 1050,490 1050,590 930,590")
            .UsedFrom(840, 750)
            .Talks("DLG_PRAYER", "ep5_prayer", new ep5_hiddenEntrance_dlg_prayer_Component { LookAtPrayer = woman });
        Spot("880,598 1030,598 1030,740 880,740")
            .UsedFrom(840, 750)
            .Hotspot("INT_PRAYER_2", new ep5_hiddenEntrance_react_prayer_Component { CameraBounds = bounds, SCN_PRAYER = woman });
        Spot("800,660 1100,660 1100,750 800,750").UsedFrom(750, 790).Hotspot("INT_PRAYER_3").Hidden();
        At(730, 750, Rosary().Sized(.7f)).Flat().UsedFrom(640, 770).Hotspot("INT_PRAYER_1");
        At(980, 752, Mouse().Sized(1.5f), "SCN_RAT").Flat().Moves("run", 1.4f, 700, -50).Hidden().NotSaved().Object.Get<ObjectDeactivable>()!.SkipAnimator =
            true;
    }

    void AddCrow(ObjectBuilder bounds)
    {
        Paste(1090, 690, Ep5Chapel.Cross(), .05f, .76f);
        Spot("1010,230 1170,230 1170,420 1010,420").UsedFrom(1200, 720).Hotspot("INT_CHAPEL_CROSS").Hidden();
        var crow = Hang(1090, 236, Crow(), "SCN_CHAPEL_CROW")
            .Size(1.3f)
            .States(("Perched", Crow()), ("Flying", FlyingCrow()))
            .Moves("Flying", 2.1f, 700, -300, false, FlyingCrow())
            .With(new BoxCollider { Size = new(1.2f, 1.4f) })
            .With(new HoverObject { graphEvent = "ON_CROW_HOVER" })
            .With(new ep5_chapel_crow_Component { CrowCameraBounds = bounds });
        crow.Object.Layer = "Interactive";
    }

    // Both ways on lie beyond the obstacle, in the dark.
    void AddFarEnd()
    {
        Stand(1400, Lancet(230, 580).Unlit().Silhouette());
        Stand(1400, Lancet(230, 580).Unlit().Darker(.7f), "DOOR_CHAPEL_BRICKEDUPHOUSE")
            .Hidden()
            .LeadsTo<ep5_corridor>(null, new ep5_chapel_door_brickeduphouse_Component())
            .UsedFrom(1270, 720)
            .NeedsNo("INV_CANDLE")
            .StandsOpen();
        Hang(1400, 680, Ep5Chapel.VaultByCandle(), "GFX_STEPS_BY_CANDLE").Fades("Idle", .8f, 0, 1).Hidden().NotSaved();
        var planks = Hang(1400, 660, Ep5Chapel.Boards(), "INT_CHAPEL_PLANKS").Hidden();
        planks.Hotspot(new ep5_chapel_planks_Component { LookAt = planks }).NeedsNo("INV_WEDGEWOOD", "WEDGE_WITH_PLANKS");
        Cut[] falling = [.. Enumerable.Range(0, 9).Select(step => Ep5Chapel.Boards(step / 8f))];
        Hang(1400, 660, falling[^1], "GFX_CHAPEL_BOARDS").Hidden().State("Fall", 1, falling).Then("Fall", "Idle");
        Stand(1720, Ep5Chapel.Thorns(), "DOOR_CHAPEL_BUSH")
            .Hidden()
            .LeadsTo<ep5_brickeduphouse>(null, new ep5_hiddenEntrance_door_bush_Component())
            .UsedFrom(1565, 720)
            .NeedsNo("INV_CANDLE")
            .StandsOpen();
        Hang(1720, 684, Ep5Chapel.ThornsByCandle(), "GFX_THORNS_BY_CANDLE").Fades("Idle", .8f, 0, 1).Hidden().NotSaved();
        Obstacle("SCN_CHAPEL_OBSTACLE", "1130,560 1190,560 1190,1000 1130,1000");
        // the shadow of a cloud, which passes
        var shadow = Darkness("SCN_DARKNESSHOLE", 1130)
            .Fades("Dark", .1f, 1, 1)
            .State("Transition", new Animation(1.5f) { Opacity = (1, 0), Way = (Vector2.Zero, new(7, 0)) })
            .Fades("Visible", .1f, 0, 0)
            .With(new ObjectStates { States = ["Dark", "Transition", "Visible"] });
        var cloud = Hang(1250, 130, Ep5Chapel.RainCloud()).Tone(.2f).TrueSize();
        AtFirst(9999, cloud.Cue.SeenWith(shadow).Goes(_ => new(1250 + 420 * (1 - Cue.Opacity(shadow)), 130)));
    }
}
