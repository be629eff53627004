namespace Lantern.Rooms;

/// <summary>The recap: three coffins stand against a wall, and each opens on a picture of episode 2.</summary>
public sealed class ep3_startoptions : RecapRoom
{
    const string Opening = "160,0 380,0 540,210 420,780 120,780 0,210";
    const float Middle = 446;

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Cellar, 0);
        Backlight(960, 300, 1200, .5f);
        Mass(.3f, "-9,-9 1929,-9 1929,860 -9,860", low: .62f, Cover.Stone);
        Murk(960, 560, 1500, .7f);
        foreach (var x in new[] { 340, 960, 1580 })
            Coffin(x);
        DarkBelow(856, .03f);
        Labels(310, width: 440);
        Runs(
            new ep3_previously_Component
            {
                FullImage1 = Page("CoffinOfWard", () => Inset(340, Middle, 0, Opening, Ward)),
                FullImage2 = Page("CoffinOfOath", () => Inset(960, Middle, 0, Opening, Oath)),
                FullImage3 = Page("CoffinOfGrave", () => Inset(1580, Middle, 0, Opening, Undertaker)),
                cursor = CursorPicture.Normal,
            }
        );
    }

    void Coffin(float x)
    {
        Inset(x, Middle, 0, "170,0 418,0 588,222 458,824 130,824 0,222", () => Mass(.7f, "0,0 600,0 600,830 0,830", low: .4f));
        Inset(x, Middle, 0, Opening, () => Mass(.34f, "0,0 600,0 600,830 0,830", low: .16f, Cover.Planks));
        Paste(x, 740, new Cut().Box(-8, 0, 16, 220).Box(-60, 140, 120, 16), .5f);
    }

    void Ward()
    {
        Mood = Moods.Moonlight;
        Backlight(270, 260, 600, .66f);
        Paste(270, 450, GothicWindow(220, 400), .2f);
        Mass(.66f, "0,500 540,500 540,790 0,790", low: .3f);
        Ray("170,450 370,450 470,790 70,790", .4f);
        Paste(120, 540, IronBed().Muted(), .3f, .36f);
        Paste(430, 540, IronBed().Muted(), .3f, .36f).Flip();
        Paste(340, 620, People.Sister.Draw(Pose.Idle with { Nod = 14 }), .02f, .66f).Flip();
        Paste(270, 740, IronBed(), .05f, .62f);
        Paste(190, 660, People.Ziridur.Draw(Pose.SittingOnFloor), .02f, .6f);
    }

    void Oath()
    {
        Mood = Moods.Dust;
        Backlight(270, 640, 560, .95f);
        Mass(.34f, "0,0 540,0 540,690 0,690", low: .86f, Cover.Stone);
        Shadow(250, 700, People.Verare.Draw(Pose.Praying), 2.1f, 2.1f, depth: .75f);
        Paste(130, 250, new Cut().Pale.Line(4, "-70,0 ~0,38 70,0").Line(4, "-70,0 ~0,-34 70,0").Ring(0, 2, 22, 4).Oval(0, 2, 8), .1f);
        Mass(.7f, "0,690 540,690 540,790 0,790", low: .3f);
        Gleam(270, 690, 460, 460, .9f, warm: true);
        Paste(270, 740, Items.Lantern(), .04f, .8f);
        Paste(160, 748, People.YoungVaraza.Draw(Pose.Reach), .02f, .62f);
        Paste(384, 748, People.YoungZavavir.Draw(Pose.Reach), .02f, .62f).Flip();
    }

    void Undertaker()
    {
        Mood = Moods.Afterglow;
        Heavens(270, 560, .3f, .9f, stars: 200);
        Paste(300, 400, new Cut().Tone(1).Oval(0, 0, 150), 1);
        Paste(450, 560, Tomb(Grave.Cross).Leaning(.1f), .2f, .7f);
        Paste(230, 566, People.Zuduzev.Draw(Pose.Reach with { Lean = 10, Nod = 20 }), .02f, .95f);
        Paste(356, 570, new Cut().Line(7, "0,60 0,270").Line(7, "-18,270 18,270").Shape("-26,70 26,70 24,0 -24,0"), .02f);
        Mass(.08f, "-9,570 ~140,552 ~330,560 549,548 549,790 -9,790");
        Paste(270, 720, new Cut().Tone(.6f).Shape("-130,8 -70,0 130,12 130,52 -70,64 -130,54").Put(People.Varaza.Draw(Pose.Idle), 122, 32, .56f, 90), .02f);
    }
}
