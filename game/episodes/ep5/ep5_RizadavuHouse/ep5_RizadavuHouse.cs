namespace Lantern.Rooms;

/// <summary>Rizadavu's sitting room before luncheon: a great bright window, and behind it more crows on the wires than reason can account for.</summary>
public sealed class ep5_RizadavuHouse : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep5LateMoods.Breakfast;
        Depth(back: 640, far: .86f, near: 1.04f, vanishing: 1300, tone: .1f);
        Backlight(1350, 340, 1100, .2f);
        Mass(.62f, "-9,-9 1929,-9 1929,640 -9,640", low: .86f, Cover.Trellis);
        Mass(.3f, "-9,500 1929,500 1929,640 -9,640", low: .4f, Cover.Panels);
        Paving(Ground.Boards, "-9,640 1929,640 1929,1080 -9,1080", .5f, .3f);
        Gleam(700, 440, 900, 700, .6f, warm: true);
        Murk(1000, 440, 1400, .75f);
        AddWindow();
        Paste(120, 644, Bookcase(300, 640, 4).Muted(), .1f);
        Paste(380, 320, Ep5Parlour.Barometer(), .1f, .85f);
        Stand(690, Ep5Parlour.ChaiseLongue());
        At(1600, 690, Ep5Parlour.Luncheon());
        Walk = "200,664 1800,664 1800,830 200,830";
        const int Height = 106;
        var asleep = Waking.Asleep(Height);
        var sleeper = At(700, 664, asleep, "SCN_FAKE_ZIZUVURAZ")
            .Flat()
            .States(("Asleep", asleep), ("WakingUp", Waking.OnEdge), ("Awake", Waking.OnEdge), ("Off", new Cut()))
            .Wakes("WakingUp", Height)
            .GetsUp();
        Spot("640,300 780,300 780,650 640,650").Speaks("Sleeper", Regulars.Zizuvuraz.Voice);
        Runs(
            new ep5_room_rizadavuHouse_Component
            {
                RizadavuSP = Point(1100, 700),
                ZizuvurazSP = Point(754, 668),
                ZizuvurazWP1 = Point(860, 720),
            },
            new ep5_rizadavuhouse_dialog_events_Component
            {
                RizadavuWindowWP = Point(1330, 680),
                RizadavuSofaWP = Point(1080, 700),
                RizadavuLeft = Point(340, 720),
                SofaLookAt = sleeper,
                ZizuvurazAwayWP = Point(1240, 730),
                WindowLookAt = Point(1450, 400),
            }
        );
    }

    void AddWindow()
    {
        const string Glass = "1020,560 1020,190 ~1140,80 ~1400,40 ~1660,80 1780,190 1780,560";
        Mass(.08f, "996,580 996,180 ~1128,58 ~1400,16 ~1672,58 1804,180 1804,580");
        Inset(1400, 300, 0, Glass, () => Outside(Ep5LateMoods.Forenoon, () =>
            {
                Heavens(1300, 560, .72f, 1);
                for (var house = 0; house < 8; house++)
                    Paste(1040 + house * 104, 590, House(280, 200 + house * 53 % 150, house, 0), .74f, .34f);
                Paste(1000, 300, Ep5Parlour.CrowdedWires(800), .06f);
            }));
        Paste(1400, 560, new Cut().Box(-134, 0, 10, 520).Box(124, 0, 10, 520).Box(-420, -24, 840, 26), .08f);
        for (var pane = 0; pane < 3; pane++)
            Ray($"{990 + pane * 260},644 {1230 + pane * 260},644 {900 + pane * 340},860 {590 + pane * 340},860", .7f, .4f);
        Paste(950, 0, Drape(130, 640), .1f);
        Paste(1850, 0, Drape(130, 640), .1f).Flip();
    }
}
