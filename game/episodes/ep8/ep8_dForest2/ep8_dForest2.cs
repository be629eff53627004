namespace Lantern.Rooms;

/// <summary>Cloth behind cloth, the forest closes in rings round a paper moon; four doors stand before it, and the playwright guards the way on.</summary>
public sealed class ep8_dForest2 : ForestRoom
{
    protected override void Build()
    {
        SetStage(2300, Ep8Forest.Green);
        PaintRings();
        Point(450, 750, "sp_door1");
        Point(1250, 750, "sp_door3");

        RightDoor<ep8_dForest3>(SignDoor(260, Ep8Stagecraft.Bird, "DOOR_DFOREST2_BIRD", 1.22f, .07f), "FROM_DOOR3", "FROM_DOOR4");
        WrongDoor(SignDoor(620, Ep8Stagecraft.Water, "DOOR_DFOREST2_WATER", 1.06f, .04f));
        RightDoor<ep8_dForest3>(SignDoor(940, Ep8Stagecraft.Flame, "DOOR_DFOREST2_FLAME", .92f), "FROM_DOOR1", "FROM_DOOR2");
        WrongDoor(SignDoor(1480, Ep8Stagecraft.Eye, "DOOR_DFOREST2_EYE", .96f, -.03f));

        Stand(2080, Ep8Forest.Bower(), "DOOR_DFOREST2_CLEARING").Hidden().LeadsTo<ep8_clearing>().StandsOpen();
        var thorns = Stand(2080, Ep8Forest.Thorns(), "INT_CLEARING_CLOSED").TakesTurns().Hotspot().Refuses(("INV_JAW", "JAW_WITH_THORNS"));
        var rope = Hang(1800, 600, Ep8Rigging.Rope(420, 900, 40), "GFX_CLEARING_ROPE").TrueSize().Tone(.03f);
        rope.State(
            "Hauled",
            3,
            [
                rope.Cue.Goes(time => new(1800 - 13 * Hauled(time), 600 + 28 * Hauled(time))),
                thorns.Cue.Goes(time => new(thorns.X, thorns.Y - 250 * Hauled(time))),
            ]
        );
        Bystander(1780, 690, Regulars.Playwright, Facing.Left, name: "ACT_PLAYW_FOREST")
            .Does(new Move("HaulsRope", 3, Ep8Playwright.Hauls) { Facing = Facing.Right })
            .Talks("ACT_PLAYW_FOREST", "ep8_playw_forest", new ep8_dForest_actor_playw_Component { PLAYW_CLOSED = thorns })
            .AcceptsItems("CMB_PLAYW_FOREST");

        Spot("1100,190 1320,190 1320,410 1100,410").UsedFrom(1210, 710).Hotspot("INT_FOREST_MOON");

        WayLamps(1150);
        Runs(new ep8_room_dForest2_Component { SpawnPoints = Spawns, Camera = CameraObject });
    }

    /// <summary>In three pulls.</summary>
    static float Hauled(float time) => MathF.Floor(time) + Easing.Between(time % 1, .45f, .95f);

    void PaintRings()
    {
        Backlight(1210, 330, 1500);
        Paste(1210, 300, Ep8Rigging.Flown(new Cut().Tone(1).Oval(0, 0, 120).Shade.Oval(-40, 30, 22).Oval(34, -44, 14).Oval(50, 36, 9), 90), .4f);
        foreach (var (ring, tone) in new[] { .72f, .56f, .42f, .29f, .17f, .05f }.Index())
            Ring(330 + ring * 190, 520 + ring * 44, tone, 34 + ring * 8);
        LayBoards(.56f);
        Ray("1090,650 1330,650 1700,900 720,900", .6f, 0);
        Gleam(1960, 520, 760, 760, .9f);
        Ray("2040,-9 2120,-9 2270,700 1880,700", .3f, .5f);
        foreach (var (x, drop) in new[] { (830, 70), (1680, 180) })
            Paste(x, 0, Ep8Rigging.Sandbag(drop), .03f, .8f);
        Paste(30, 900, Fern(260), .02f);
        Paste(2280, 900, Fern(220), .02f);
    }

    /// <summary>A cloth with an arch cut out of it.</summary>
    void Ring(float half, float height, float tone, float leaf)
    {
        (float X, float Y) Rim(float part) => (1210 - half * MathF.Cos(part * MathF.PI), 660 - height * MathF.Sin(part * MathF.PI));
        var rim = string.Join(' ', Enumerable.Range(0, 31).Select(i => Rim(i / 30f)).Select(at => $"{at.X:0},{-at.Y:0}"));
        Paste(0, 0, Ep8Forest.Leaves(Rim, 44 + (int)leaf / 4, leaf).Shape($"-200,200 -200,-660 {rim} 2600,-660 2600,200").Fuse(), tone);
    }
}
