namespace Lantern.Rooms;

/// <summary>The forest from behind: its shadows fall through the backs of three huge flats, and the spare trees stand in a row beside four more doors.</summary>
public sealed class ep8_dForest3 : ForestRoom
{
    protected override void Build()
    {
        SetStage(2300, Ep8Forest.Unpainted);
        PaintBacks();
        Point(1750, 750, "sp_door2");
        Point(1050, 750, "sp_door4");

        Stand(220, Ep8Forest.Bower(), "DOOR_DFOREST3_CLEARING").Hidden().LeadsTo<ep8_clearing>().StandsOpen();
        Stand(560, new Cut().Repeat(4, (cut, i) => cut.Put(Ep8Forest.SpareTree(37 + i).Darker(-.3f - i * .13f), 40 - i * 36, 0, 1.2f - i * .13f, i * 2 - 4)))
            .Hotspot("INT_FOREST_FLATS");
        WrongDoor(SignDoor(880, Ep8Stagecraft.Flame, "DOOR_DFOREST3_FLAME", .92f, .05f));
        RightDoor<ep8_dForest1>(SignDoor(1260, Ep8Stagecraft.Eye, "DOOR_DFOREST3_EYE", 1.12f, -.03f), "FROM_DOOR4", "FROM_DOOR5");
        WrongDoor(SignDoor(1640, Ep8Stagecraft.Water, "DOOR_DFOREST3_WATER", .9f, .02f));
        RightDoor<ep8_dForest2>(SignDoor(2020, Ep8Stagecraft.Bird, "DOOR_DFOREST3_BIRD", 1.04f, -.08f), "FROM_DOOR2", "FROM_DOOR3");

        WayLamps(1150);
        Runs(new ep8_room_dForest3_Component { SpawnPoints = Spawns, Camera = CameraObject });
    }

    void PaintBacks()
    {
        Backlight(1450, 300, 1500, .42f);
        foreach (var (x, width, height, tone) in new[] { (1000, 440, 540, .76f), (1470, 460, 700, 1f), (1950, 460, 600, .84f) })
        {
            Mass(tone - .16f, $"{x - width / 2},{650 - height} {x + width / 2},{650 - height} {x + width / 2},650 {x - width / 2},650", low: tone);
            Shadow(x, 650, Ep8Forest.Tree(), 1.08f, height / 640f, depth: .4f);
            Paste(x, 650, Ep8Rigging.Framing(width, height), .2f);
        }
        LayBoards(.62f);
        foreach (var (x, lean) in new[] { (1230, -260), (1710, 240) })
            Ray($"{x - 10},650 {x + 10},650 {x + lean + 60},900 {x + lean - 60},900", .7f, 0);
        Ray("500,90 560,90 780,700 ~540,740 320,700", .4f, .4f, warm: true);
        Paste(530, 0, Ep8Forest.WorkLamp(50), .02f);
        Paste(1400, 60, Ep8Rigging.Batten(1500), .03f);
        Paste(1500, 54, Playhouse.Queue(5, 60), .03f, .8f);
        Paste(700, 60, Ep8Rigging.Rope(-760, 40, 130), .2f);
        Paste(1090, 60, Ep8Rigging.Sandbag(90), .03f);
        Paste(2250, 700, Ep8Rigging.PinRail(4), .03f, .8f);
    }
}
