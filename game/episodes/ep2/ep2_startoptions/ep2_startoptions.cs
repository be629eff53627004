namespace Lantern.Rooms;

/// <summary>The recap: the inspector's file on his desk, and three photographs of episode 1 that are laid on it one after another.</summary>
public sealed class ep2_startoptions : RecapRoom
{
    const string Print = "0,0 1120,0 1120,680 0,680";

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Baize, 0);
        Backlight(900, 400, 1700, .72f);
        File();
        Paste(190, 560, new Cut().Put(Items.Lens(), turn: 20), .04f, 3);
        Paste(1740, 700, new Cut().Put(Feather(), turn: 70), .02f, 5);
        Paste(1720, 250, Items.Key(gold: true), .06f, 2);
        Murk(900, 400, 1400, .7f);
        DarkBelow(868, .03f);
        Labels(420);
        Runs(
            new ep2_previously_Component
            {
                FullImage1 = Page("PhotographOfHouse", () => Photograph(820, 440, -4, House)),
                FullImage2 = Page("PhotographOfAnna", () => Photograph(1100, 444, 4, GuestRoom)),
                FullImage3 = Page("PhotographOfAttic", () => Photograph(950, 450, -1.2f, Attic)),
                cursor = CursorPicture.Normal,
            }
        );
    }

    void File()
    {
        Shadow("420,150 1540,110 1566,830 440,860", .6f);
        Mass(.86f, "440,110 1530,130 1516,800 430,780");
        Mass(.95f, "420,150 1500,86 1540,770 460,820");
        Outside(Moods.Plush, () => Mass(.44f, "400,130 1500,104 1516,800 416,826", low: .26f));
        Paste(958, 465, new Cut().Put(new Cut().Flame.Line(2.5f, "-500,-300 500,-300 500,300 -500,300 -500,-300"), turn: 1.3f), 0);
        Paste(960, 600, new Cut().Accent.Taper(16, 22, "-550,-24 550,0").Taper(20, 8, "0,-12 ~-50,-90 -130,-150").Taper(20, 8, "0,-12 ~60,-70 80,-160"), 0);
        Paste(960, 612, new Cut().Accent.Oval(0, 0, 56).Shade.Ring(0, 0, 42, 5).Put(Crow().Inked(), 0, -24, .7f), 0);
    }

    void Photograph(float x, float y, float turn, Action paint)
    {
        const string card = "0,0 1164,0 1164,724 0,724";
        Inset(x + 10, y + 14, turn, card, () => Shadow(card, .7f));
        Inset(x, y, turn, card, () => Mass(.97f, card, low: .9f));
        Inset(x, y, turn, Print, paint);
    }

    void House()
    {
        Mood = Moods.Mist;
        Backlight(760, 220, 900, .9f);
        Moon(800, 200, 130);
        Hill(.6f, "0,470 ~300,420 ~700,460 1920,400");
        Paste(720, 430, Manor(), .2f, .56f);
        Mass(.2f, "180,700 ~400,500 ~600,424 ~860,424 1130,500 1130,700", low: .5f);
        Mass(.8f, "706,428 734,428 ~760,480 ~600,540 ~520,620 520,690 250,690 ~380,580 ~560,510 ~716,470", low: .6f);
        Fog(470, 660, .4f);
        Paste(60, 690, Tree(760, 3, .4f), .03f);
        Paste(400, 650, People.Varaza.Draw(Pose.Idle with { Nod = -12 }), .02f, .62f);
        Mass(.03f, "-9,630 ~400,646 ~800,660 1130,620 1130,700 -9,700");
        Paste(900, 670, Fence(520, 150), .03f);
        for (var crow = 0; crow < 4; crow++)
            Paste(740 + crow * 96, 530, Crow((Bird)(crow % 2)), .02f, .9f).Flip();
        foreach (var (x, y, wings) in new[] { (470, 170, 1f), (540, 110, -.5f), (960, 130, .4f) })
            Paste(x, y, FlyingCrow(wings), .1f, .5f);
    }

    void GuestRoom()
    {
        Mood = Moods.Claret;
        Backlight(760, 300, 800, .66f);
        Mass(.3f, "-9,-9 1130,-9 1130,560 -9,560", low: .66f, Cover.Stripes);
        Mass(.34f, "-9,560 1130,560 1130,700 -9,700", low: .12f);
        Ray("290,110 290,600 1130,690 1130,150", .5f, .25f, warm: true);
        Gleam(560, 380, 800, 700, .7f);
        Paste(880, 630, Vanity(), .1f, 1.2f);
        Paste(650, 636, Chair(), .06f, 1.15f);
        Paste(660, 640, People.Anna.Draw(Pose.Seated with { Nod = 16, Holds = Held.Letter }), .02f, 1.15f);
        Murk(620, 380, 950, .55f);
        Mass(.95f, "90,100 290,110 290,600 90,640", low: .8f);
        foreach (var (y, turn) in new[] { (180, 8), (300, -12), (420, 5), (540, -7) })
            Paste(190, y, new Cut().Put(new Cut().Box(-160, -28, 320, 56).Flame.Oval(-135, 0, 5).Oval(135, 0, 5), turn: turn), .04f);
    }

    void Attic()
    {
        Mood = Moods.Midnight;
        Backlight(560, 260, 800, .8f);
        Mass(.5f, "-9,-9 1130,-9 1130,540 -9,540", low: .7f, Cover.Planks);
        Mass(.66f, "-9,540 1130,540 1130,700 -9,700", low: .3f);
        Gleam(560, 280, 900, 800, .6f);
        Paste(560, 260, AtticWindow(), .12f, 340 / AtticWindow().Bounds().Width);
        foreach (var (x, y, wings) in new[] { (500, 210, 1f), (620, 190, -.6f), (590, 290, .5f), (490, 320, -.3f), (660, 330, 1f) })
            Paste(x, y, FlyingCrow(wings), .02f, .7f);
        Paste(800, 620, UnderSheet(), .06f, 1.15f).Flip();
        Paste(330, 630, People.VarazaAtHome.Draw(Pose.Reading), .02f, 1.02f);
        Mass(.04f, "-9,-9 470,-9 -9,430");
        Mass(.04f, "1130,-9 650,-9 1130,430");
        Murk(560, 380, 850, .6f);
    }
}
