namespace Lantern.Rooms;

/// <summary>"The Other Door": the bedside, with the lantern and without, the house that empties over the lake, two men on a hill before dawn; and under them all the same hill, tomorrow.</summary>
public sealed class ep8_gameEnding2 : EndingRoom
{
    protected override void Build()
    {
        Darken();
        LastPlate(Ep8Finale.Morning, Tomorrow);
        Plate("GFX_FINAL_VARAZA_IMAGE_4", Moods.Night, BeforeDawn);
        Hang(1400, 250, MorningStar(), "GFX_FINAL_VARAZA_IMAGE_3").NotSaved();
        var lake = Plate("GFX_FINAL_VARAZA_IMAGE_2", Moods.Moonlight, HouseEmpties);
        CrowsLeave(lake, 14, 1.15f, (0, 700, 770), (4, 1010, 400), (9, 1440, 190), (14, 1800, 210));
        RoroComesUp(lake);
        Ferry(lake);
        Plate("GFX_FINAL_VARAZA_IMAGE_1", Moods.Moonlight, () => Bedside(lit: false));
        Plate("GFX_FINAL_LANTERN_LIT", Moods.Dust, () => Bedside(lit: true));
        Plate("GFX_FINAL_EYES_OPEN", Moods.Dust, () => Bedside(lit: true, eyesShut: false));
        Runs(new ep8_room_gameEnding2_Component { Text = Typewriter() });
    }

    void Bedside(bool lit, bool eyesShut = true)
    {
        Backlight(1120, 400, 1050, lit ? 1 : .55f);
        for (var row = 0; row < 2; row++)
            Paste(960, 600 + row * 90, Ep8Auditorium.Row(25 - row * 6, row), .66f - row * .07f, .7f + row * .2f);
        Mass(.44f, "0,720 1920,720 1920,810 0,810", low: .1f);
        if (lit)
            Gleam(1130, 380, 760, 700, .7f, warm: true);
        Murk(1000, 440, 1080, .95f);
        Paste(380, 770, Stool().Put(People.Zizuvuraz.Draw(Pose.Seated with { Lean = 14, Nod = 14, NearHand = new(44, -100) }), 6), .03f, 1.4f);
        Paste(840, 776, Ep8Child.InBed(asleep: true, eyesShut: eyesShut), .03f, 1.55f).Flip();
        Paste(1180, 776, Ep8Child.LanternOnCrook(370, lit).Unlit(), .03f, 1.3f);
        Paste(1490, 776, People.Rirevezer.Draw(Pose.Idle with { Sink = 16, Lean = 26, Nod = 20, NearHand = new(76, -70), Mouth = .4f }), .03f, 1.2f).Flip();
    }

    void RoroComesUp(ObjectBuilder lake)
    {
        const float Seconds = 2.4f;
        Cut[] rising = [.. Enumerable.Range(0, 25).Select(step => Ep8Finale.RoroInTheTrap(step / 24f))];
        var roro = Paste(490, 700, rising[0], .03f, .95f).Called("GFX_RORO").NotSaved();
        Always(1, roro.Cue.SeenWith(lake));
        roro.State("ComesUp", Seconds, [roro.Cue.Looks(time => rising[(int)(24 * Easing.Between(time, .2f, Seconds))])]);
    }

    /// <summary>It makes way slowly, and does not arrive while anybody looks.</summary>
    void Ferry(ObjectBuilder lake)
    {
        var ferry = PictureGroup(
            "",
            () =>
            {
                Mood = Moods.Moonlight;
                Paste(1370, 630, Ep8Finale.Ferry(), .06f, .72f);
            },
            new(1080, 220, 1700, 700)
        );
        var (x, y) = (ferry.X, ferry.Y);
        Always(200, ferry.Cue.Goes(time => new(x - 100 + 1.2f * time, y + 4 * MathF.Sin(time * MathF.Tau / 4))).Fades(_ => SeenOn(lake)));
    }

    void HouseEmpties()
    {
        Heavens(1560, 540, .34f, .76f, stars: 90);
        Paste(1560, 440, new Cut().Oval(0, 0, 160), 1);
        Hill(.56f, "700,470 ~940,480 ~1200,540 ~1640,540 1930,450");
        Sea(560, 810);
        Mass(.34f, "-9,-9 1080,-9 1010,70 930,90 900,190 820,230 830,380 780,430 800,700 -9,700", low: .54f, Cover.Stone);
        Mass(.36f, "-9,660 860,660 960,700 920,730 1060,810 -9,810", low: .08f);
        Murk(1150, 420, 1400, .75f);
        Ray("250,-9 370,-9 680,700 290,700", .75f, .6f);
        Paste(490, 700, Ep8Finale.OpenTrap(), .03f, .95f);
        Paste(330, 850, Ep8Auditorium.Row(13, taken: false), .02f, .9f);
        Paste(826, 776, Crow(Bird.Pecks), .02f, 1.5f);
    }

    static Cut MorningStar() => new Cut().Tone(1).Shape("0,20 3,3 15,0 3,-3 0,-20 -3,-3 -15,0 -3,3").Lamp(0, 0, 60, .6f);

    void BeforeDawn()
    {
        Heavens(1240, 640, .1f, .62f, stars: 220);
        Ray("1930,620 -9,620 -9,260 1930,260", .3f, 0);
        Gleam(1240, 600, 1500, 560, 1, warm: true);
        Land(.42f, People.Zizuvuraz.Draw(Pose.Reach with { NearHand = new(130, 4) }), People.Varaza.Draw(Pose.Idle));
    }

    void Tomorrow()
    {
        var hatByItsBrim = new Held(() => new Cut().Put(Hat.Brim.Front(), -20, -50, turn: -90));
        Heavens(1240, 600, .42f, .96f);
        foreach (var reach in new[] { -200, 420, 900, 1340, 1800, 2500 })
            Ray($"1236,540 1244,540 {reach + 220},0 {reach},0", .3f, 0);
        Billows(.8f, "1560,330 1640,270 1760,250 1840,170 1990,160 1990,340", low: .92f, puff: 30);
        Gleam(1240, 520, 1100, 800, .7f);
        Paste(1240, 500, new Cut().Flame.Oval(0, 0, 132).Tone(1).Oval(0, 0, 124), 1);
        Land(
            .66f,
            People.Zizuvuraz.Draw(Pose.Idle with { Nod = -10 }),
            (People.Varaza with { Hat = Hat.None }).Draw(Pose.Idle with { Nod = -12, FarHand = new(62, -110), FarHolds = hatByItsBrim })
        );
    }

    /// <summary>The same in both plates, so that only the light seems to change.</summary>
    void Land(float far, Cut doctor, Cut inspector)
    {
        Mass(far, "-9,560 ~400,530 ~900,590 ~1300,580 ~1650,540 1930,560 1930,820 -9,820", low: far + .2f);
        foreach (var (x, height) in new[] { (1040, 150), (1150, 180), (1350, 200), (1460, 160), (1580, 120) })
            Paste(x, 650, Tree(height, x, forks: 4), far - .2f);
        Mass(far - .2f, "-9,680 ~700,670 ~1240,636 ~1600,646 1930,690 1930,820 -9,820", low: far);
        Mass(.03f, "-9,640 ~300,620 ~640,650 ~900,730 ~1300,790 1930,780 1930,820 -9,820");
        Paste(130, 640, Tree(560, 9, .3f, 6), .03f);
        foreach (var (x, y) in new[] { (300, 628), (800, 706), (1700, 790) })
            Paste(x, y, Grasses(240, 54, x, wind: .2f), .03f);
        Paste(490, 634, inspector, .03f, .72f);
        Paste(630, 654, doctor, .03f, .72f);
    }
}
