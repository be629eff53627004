namespace Lantern.Rooms;

/// <summary>The doctor and the landlady in one narrow door of light, and three pictures of her house: the step, the peg and the soup.</summary>
public sealed class ep4_veridovadeHouse : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Claret;
        Depth(back: 640, far: .9f, near: 1.1f, tone: .08f);
        Backlight(1000, 460, 900, .06f);
        Mass(.2f, "-9,-9 1929,-9 1929,680 -9,680", low: .56f, Cover.Stone);
        Murk(960, 520, 1200, .9f);
        Mass(.14f, "560,680 560,210 ~680,50 960,-9 ~1240,50 1360,210 1360,680", low: .3f);
        Mass(.6f, "610,640 610,250 1310,250 1310,640", low: .9f, Cover.Paper);
        Mass(.5f, "610,226 ~720,84 960,30 ~1200,84 1310,226", low: .76f);
        Paste(
            960,
            226,
            new Cut().Repeat(7, (bars, i) => bars.Put(new Cut().Box(-4, 0, 8, 370), turn: i * 22.5f - 67.5f)).Shape("-70,0 ~-50,44 0,60 ~50,44 70,0"),
            .1f
        );
        Shadow(1215, 640, Ep4People.Veridovade.Draw(Pose.Idle), -1.1f, 1.15f, depth: .55f);
        Gleam(1000, 480, 700, 600, .5f, warm: true);
        Ray("610,640 1310,640 1620,900 300,900", .6f, 0);
        foreach (var (x, side) in new[] { (330, 1), (1590, -1) })
            Paste(x, 680, Fence(460, 220).Repeat(3, (rail, i) => rail.Put(Crow(), (i - 1) * 140, 216, flip: side < 0)), .02f);
        Bystander(790, 690, Regulars.Zizuvuraz).Speaks();
        Bystander(1100, 690, Ep4Cast.Veridovade, Facing.Left).Does(Ep4Moves.DriesHands).Speaks();

        View("background-front-door", Queue);
        View("background-hall", Peg);
        View("background-corridor", Soup);
        // the letter that lies over it is put away first
        var logo = LogoCard();
        logo.State("Idle", 1, [logo.Cue.Fades(time => Easing.Between(time, .45f, .9f))]);

        Runs(new ep4_room_veridovadeHouse_Component());
    }

    void View(string name, Action paint) => PictureGroup(name, paint).OverAll().Hidden().NotSaved();

    /// <summary>Crows, one behind the other, up the steps to her door.</summary>
    void Queue()
    {
        Mood = Moods.Night;
        Heavens(500, 760, .34f, .9f, stars: 200);
        Paste(0, 870, new Cut().Repeat(7, (street, i) => street.Put(House(300, 480 + i * 53 % 3 * 110, i, lit: 0).Silhouette(), 100 + i * 290)), .6f, .6f);
        Mass(.6f, "-9,700 1240,700 1240,900 -9,900");
        Gleam(600, 860, 1900, 420, 1);
        Mass(.16f, "1240,-9 1929,-9 1929,900 1240,900", low: .6f, Cover.Stone);
        Paste(1520, 660, DoorAjar(240, 470), .04f);
        Mass(.03f, "-9,860 900,860 900,810 1010,810 1010,760 1120,760 1120,710 1230,710 1230,660 1929,660 1929,1089 -9,1089");
        Paste(330, 860, StreetLamp(), .03f);
        for (var x = 75; x < 1600; x += 110)
            Paste(x, Math.Clamp(810 - 50 * MathF.Floor((x - 900) / 110f), 660, 860), Crow(), .02f, 1.25f + x % 3 * .1f);
    }

    /// <summary>A row of coats, and one peg with only the pale shape of one on the wall.</summary>
    void Peg()
    {
        Mood = Moods.Tallow;
        Backlight(960, 460, 1000, .1f);
        Mass(.66f, "-9,-9 1929,-9 1929,1089 -9,1089", low: .56f, Cover.Paper);
        Mass(.2f, "-9,860 1929,860 1929,1089 -9,1089", cover: Cover.Panels);
        Ray("940,300 980,300 ~1056,350 ~1078,490 1084,670 1060,674 1072,810 848,810 860,674 836,670 ~842,490 ~864,350", .4f, .7f);
        Paste(960, 290, new Cut().Box(-900, -14, 1800, 40).Repeat(5, (pegs, i) => pegs.Flame.Oval((i - 2) * 340, 6, 13)), .1f);
        foreach (var x in new[] { 280, 620, 1300, 1640 })
            Paste(x, 300, Overcoat(scarf: x % 3 == 2), .08f, .78f + x % 7 * .035f);
        Paste(960, 230, new Cut().Pale.Box(-90, -14, 180, 50).Put(Lettering("Varaza", 32, dark: true)), .1f);
        Murk(960, 480, 1150, .92f);
    }

    /// <summary>Three weeks of bowls beside a shut door; tonight's still steams.</summary>
    void Soup()
    {
        Mood = Moods.Mist;
        Backlight(700, 460, 1000, .1f);
        Mass(.4f, "-9,-9 1929,-9 1929,700 -9,700", low: .74f, Cover.Stripes);
        Mass(.7f, "-9,700 1929,700 1929,1089 -9,1089", low: .3f);
        Paste(600, 700, PanelDoor().Flame.Box(-90, 0, 180, 5), .04f, 1.25f);
        Ray("490,700 710,700 860,900 400,900", .6f, 0, warm: true);
        foreach (var (x, count) in new[] { (860, 7), (1020, 7), (1180, 6) })
            Paste(x, 730, new Cut().Repeat(count, (week, day) => week.Put(EmptyBowl(), day * x / 20 % 5 * 4, day * 40, 1, day * 7 % 5 * 2 - 4)), .06f);
        Paste(640, 810, Bowl(soup: true), .06f, 1.6f);
        Paste(640, 750, new Cut().Repeat(3, (steam, i) => steam.Taper(9, 1, $"{i * 34 - 34},0 ~{i * 34 - 50},50 ~{i * 34 - 20},110 {i * 34 - 40},170")), .96f);
        Murk(800, 560, 1300, .9f);
    }

    static Cut EmptyBowl() => new Cut().Shape("-30,0 30,0 32,6 ~58,20 72,46 -72,46 ~-58,20 -32,6").Pale.Box(-72, 42, 144, 5, 2);

    static Cut Overcoat(bool scarf)
    {
        var coat = new Cut()
            .Shape("0,6 ~30,-16 ~96,-56 ~118,-200 124,-380 100,-384 112,-520 ~0,-530 -112,-520 -100,-384 -124,-380 ~-118,-200 ~-96,-56 ~-30,-16")
            .Slit.Line(2, "0,-130 6,-520")
            .Line(2, "-50,-30 -34,-96 0,-130 34,-96 50,-30")
            .Line(2, "-84,-110 -98,-380")
            .Line(2, "84,-110 98,-380")
            .Repeat(4, (buttons, i) => buttons.Oval(22, -170 - i * 56, 6));
        return scarf
            ? coat.Accent.Taper(22, 34, "-6,0 ~-40,-120 -36,-330").Taper(22, 32, "6,0 ~36,-100 44,-250")
            : coat.Tone(.2f).Shape("-80,-30 80,-30 52,-12 ~44,50 ~0,66 ~-44,50 -52,-12");
    }
}
