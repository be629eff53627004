namespace Lantern.Rooms;

/// <summary>The recap: an open watch. The undertaker's cellar appears in its lid, the town on its dial, and the telegram is laid over both.</summary>
public sealed class ep4_startoptions : RecapRoom
{
    const float Lid = 560;
    const float Face = 1340;
    const float Middle = 450;
    const string Round = "~340,0 ~580,100 ~680,340 ~580,580 ~340,680 ~100,580 ~0,340 ~100,100";

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Baize, 0);
        Backlight(1100, 380, 1300, .56f);
        Paste(Face, Middle, Chain(), .1f);
        Paste(950, Middle, new Cut().Box(-40, -70, 80, 140, 14), .62f);
        Paste(Lid, Middle, Case().Tone(-.44f).Oval(0, 0, 340).Put(Carvings.Wreath(36, _ => new Cut().Tone(-.2f).Ring(0, 296, 36, 1.4f))), .72f);
        Paste(Face, Middle, Case(), .72f);
        Paste(Face, Middle, Ep4House.StoppedClock(276), .1f);
        DarkBelow(856, .03f);
        Labels(Middle, width: 390, titleX: Lid);
        Runs(
            new ep4_previously_Component
            {
                FullImage1 = Page("Page1", () => Inset(Lid, Middle, 0, Round, UndertakersCellar)),
                FullImage2 = Page("Page2", () => Inset(Face, Middle, 0, Round, StuckTown)),
                FullImage3 = Page("Page3", Telegram),
                cursor = CursorPicture.Normal,
            }
        );
    }

    static Cut Case() => new Cut().Shade.Oval(14, -18, 380).Body.Oval(0, 0, 374).Flame.Ring(0, 0, 366, 4).Shade.Ring(0, 0, 346, 10);

    static Cut Chain() =>
        new Cut()
            .Flame.Box(366, -20, 50, 40)
            .Box(410, -38, 36, 76, 12)
            .Ring(470, 0, 56, 9)
            .Repeat(16, (cut, i) => cut.Ring(500 + 44 * MathF.Sin(i * .36f), -60 - i * 24, i % 2 == 0 ? 11 : 4, 4, 16));

    void UndertakersCellar()
    {
        Mood = Moods.Tallow;
        Mass(.1f, "-9,-9 689,-9 689,689 -9,689", low: .24f, Cover.Stone);
        Mass(.5f, "70,470 70,290 ~160,120 ~340,60 ~520,120 610,290 610,470", low: .74f, Cover.Stone);
        Mass(.62f, "-9,470 689,470 689,689 -9,689", low: .24f);
        Murk(340, 400, 480, .7f);
        Mass(.98f, "400,140 500,140 500,210 400,210");
        Paste(450, 210, new Cut().Repeat(4, (cut, i) => cut.Box(i * 22 - 36, 0, 6, 70)), .04f);
        Ray("400,210 500,210 470,580 150,580", .8f, .5f);
        Paste(450, 540, People.Varaza.Draw(Pose.Reading), .02f, .74f).Flip();
        Mass(.2f, "150,500 210,330 262,306 268,356 186,510", low: .1f, Cover.Planks);
        Mass(.14f, "120,512 200,494 400,512 400,572 200,590 120,572", low: .04f, Cover.Planks);
    }

    void StuckTown()
    {
        Mood = Moods.Night;
        Heavens(340, 520, .4f, .95f, stars: 200);
        for (var house = 0; house < 7; house++)
            Paste(20 + house * 108, 540, House(280, 420 + Math.Abs(house - 3) * 150, house, house + 2).Unlit(), .56f - Math.Abs(house - 3) * .1f, .42f);
        Mass(.8f, "-9,530 689,530 689,689 -9,689", low: .3f);
        Paste(190, 580, People.Clerk.Draw(Pose.Walk(.5f) with { Lean = 14 }), .02f, .56f);
        Paste(350, 620, People.OldLady.Draw(Pose.Talk with { NearHand = new(90, 60), Nod = -20 }), .02f, .7f);
        Paste(490, 580, People.Butcher.Draw(Pose.Reach with { NearHand = new(60, 100) }), .02f, .56f).Flip();
    }

    void Telegram()
    {
        Shadow("-9,-9 1929,-9 1929,856 -9,856");
        Inset(950, 440, -4, "0,0 1000,0 1000,680 0,680", Summons);
    }

    void Summons()
    {
        Mood = Moods.Memory;
        Backlight(500, 380, 1300);
        Paste(500, 100, Lettering("TELEGRAM", 70, dark: true).Accent.Box(-440, -26, 880, 5), .1f);
        Paste(300, 620, People.Rirevezer.Draw(Pose.Reach), .02f);
        Paste(470, 430, Items.Mask(), .3f, 1.4f);
        Paste(700, 620, People.Varaza.Draw(Pose.Reading), .02f).Flip();
        Paste(500, 626, new Cut().Box(-440, 0, 880, 6), .1f);
    }
}
