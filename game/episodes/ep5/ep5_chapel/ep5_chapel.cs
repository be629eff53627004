namespace Lantern.Rooms;

/// <summary>A roofless chapel in which a woman kneels; its far end is dark until she or the crow is disturbed.</summary>
public sealed class ep5_chapel : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(700, 300, 1000, .85f);
        Floor();
        Wall(Cover.Stone);
        LeftEdge.Exits<ep5_street>();
        var whole = Point(960, 540).With(Ep5Views.Bounds(1920));
        Hang(720, 420, GothicWindow(160, 340)).Hotspot("INT_CHAPEL_WINDOW");
        AddCandles();
        AddWoman(whole);
        AddCrow(whole);
        AddFarEnd();
        Runs(
            new ep5_room_chapel_Component
            {
                Spawn_Points = Spawns,
                CameraBounds = whole,
                AmbientSource = Point(720, 420).AudibleWithin(),
                PrayerSource = Point(1000, 700).AudibleWithin(2400),
            }
        );
    }

    void AddCandles()
    {
        var stand = Stand(430, Table(200, 115)).Hotspot("INT_CHAPEL_CANDLES", new ep5_chapel_candle_Component());
        stand.Object.Get<InteractiveObject>()!.AutoChangeToReact = true;
        Hang(430, 520, Candle(60), "vela4");
        Hang(470, 520, Candle(20), "SCN_ALTAR");
    }

    void AddWoman(ObjectBuilder bounds)
    {
        var (praying, sinking, fallen) = (
            Ep5CityPeople.PrayingWoman.Draw(Pose.Praying),
            Ep5CityPeople.PrayingWoman.Draw(Pose.SittingOnFloor),
            Ep5CityPeople.PrayingWoman.Draw(Pose.Lying)
        );
        var woman = At(1000, 700, praying, "SCN_PRAYER").Flat().States(("prayer_praying", praying), ("prayer_falling", sinking), ("prayer_fallen", fallen));

        // her head is spoken to, her shawl is touched: the two must not overlap
        Spot("950,420 1080,420 1080,540 950,540")
            .UsedFrom(850, 710)
            .Talks("DLG_PRAYER", "ep5_prayer", new ep5_hiddenEntrance_dlg_prayer_Component { LookAtPrayer = woman });
        Spot("920,550 1070,550 1070,700 920,700")
            .UsedFrom(850, 710)
            .Hotspot("INT_PRAYER_2", new ep5_hiddenEntrance_react_prayer_Component { CameraBounds = bounds, SCN_PRAYER = woman });
        Spot("900,610 1100,610 1100,710 900,710").Hotspot("INT_PRAYER_3").Hidden();
        At(760, 640, Rosary().Sized(.6f)).Flat().Hotspot("INT_PRAYER_1");
        At(1020, 712, Mouse().Sized(1.5f), "SCN_RAT").Flat().Moves("run", 1.4f, 700, -50).Hidden().NotSaved().Object.Get<ObjectDeactivable>()!.SkipAnimator =
            true;
    }

    void AddCrow(ObjectBuilder bounds)
    {
        Hang(1000, 330, new Cut().Box(-8, 0, 16, 150).Box(-50, 90, 100, 16));
        Spot("950,190 1050,190 1050,330 950,330").Hotspot("INT_CHAPEL_CROSS").Hidden();
        var crow = Hang(1000, 220, Crow(), "SCN_CHAPEL_CROW")
            .States(("Perched", Crow()), ("Flying", FlyingCrow()))
            .Moves("Flying", 2.1f, 800, -260, false, FlyingCrow())
            .With(new BoxCollider { Size = new(1.2f, 1.4f) })
            .With(new HoverObject { graphEvent = "ON_CROW_HOVER" })
            .With(new ep5_chapel_crow_Component { CrowCameraBounds = bounds });
        crow.Object.Layer = "Interactive";
    }

    // Both ways on lie beyond the obstacle, in the dark.
    void AddFarEnd()
    {
        Stand(1400, OpenArch(), "DOOR_CHAPEL_BRICKEDUPHOUSE").Hidden().LeadsTo<ep5_corridor>(null, new ep5_chapel_door_brickeduphouse_Component()).StandsOpen();
        var planks = Hang(1400, 560, Planks(), "INT_CHAPEL_PLANKS").Hidden();
        planks.Hotspot(new ep5_chapel_planks_Component { LookAt = planks });
        Stand(1720, Bush(), "DOOR_CHAPEL_BUSH").Hidden().LeadsTo<ep5_brickeduphouse>(null, new ep5_hiddenEntrance_door_bush_Component()).StandsOpen();
        Obstacle("SCN_CHAPEL_OBSTACLE", "1130,560 1190,560 1190,1000 1130,1000");
        Darkness("SCN_DARKNESSHOLE", 1130)
            .Fades("Dark", .1f, 1, 1)
            .Fades("Transition", 1.5f, 1, 0)
            .Fades("Visible", .1f, 0, 0)
            .With(new ObjectStates { States = ["Dark", "Transition", "Visible"] });
    }
}
