namespace Lantern.Rooms;

/// <summary>Where the episode begins and ends: a round window far too large for its gable, and in it the road to the house.</summary>
public abstract class ZavavirsAttic : RoomScene
{
    /// <summary>The middle of the round window.</summary>
    protected const float WindowX = 1100;
    protected const float WindowY = 384;

    /// <summary>The upper side of the beam.</summary>
    protected const float Perch = 170;

    /// <summary>The line of the floor above which the lantern hangs.</summary>
    protected const float UnderLantern = 706;

    protected static Cut HangingLantern => Rope(116).Put(Items.Lantern(), 0, -262, 1.3f);

    /// <param name="light">What falls on the gable, before the roof and the window cover it.</param>
    protected void Gable(Mood mood, Action light)
    {
        Mood = mood;
        Depth(back: 680, far: .66f, near: .95f, vanishing: WindowX, tone: .1f);
        Backlight(WindowX, WindowY, 1050, .06f);
        Paving(Ground.Boards, "240,680 1860,680 2300,1080 -700,1080", .5f, .24f, turn: 90);
        var gable = WallAlong("240,680 1860,680", 1100, .74f, .36f, Cover.Planks);
        light();
        Murk(820, 520, 1250, .8f);
        Roof();

        var (along, up) = ((WindowX - 240) / 1620, (680 - WindowY) / .66f);
        Outside(Moods.Moonlight, () => Shine(gable, along, up, Ep1Attic.Glazed(), reach: .8f, aside: -.12f, power: .5f));
        Outside(Moods.Moonlight, () => Inset(WindowX, WindowY, 0, "~0,-274 ~194,-194 ~274,0 ~194,194 ~0,274 ~-194,194 ~-274,0 ~-194,-194", Road));

        At(1680, 700, Canvases()).Tone(.03f);
        Front(1800, 1010, Trunk(420, 190).Muted());
        Front(60, 1000, Boxes(5).Silhouette()).Size(1.5f);
        Walk = "300,704 1760,704 1640,835 220,835";
    }

    protected ObjectBuilder Window(Glass glass = Glass.Whole, string name = "") => Hang(WindowX, WindowY, Ep1Attic.Glazing(glass), name).Tone(.04f);

    protected ObjectBuilder TieBeam() => Hang(WindowX - 50, Perch + 42, Ep1Attic.TieBeam()).Tone(.04f);

    /// <summary>Cut letters before everything; a graph shows them.</summary>
    protected void Title(string words, float y) => Hang(960, y, Lettering(words, 200), "Title").Tone(0).OverAll().Hidden().NotSaved();

    /// <summary>The chest is touched with what stands on it.</summary>
    protected static string CandleChest(float x, float foot) => $"{x - 86},{foot - 130} {x + 86},{foot - 130} {x + 86},{foot} {x - 86},{foot}";

    /// <summary>Three pairs of rafters, each nearer and blacker than the last.</summary>
    void Roof()
    {
        for (var i = 0; i < 3; i++)
        {
            var (spread, foot, tone) = (i * i * 22 + i * 70, 682 + i * 50, .15f - i * .07f);
            Mass(tone, $"-20,-20 {860 - spread * 1.5f},-20 {250 - spread},500 {250 - spread},{foot} -20,{foot + 130}");
            Paste(0, 0, new Cut().Line(9, (860 - spread * 1.5f, 20), (250 - spread, -500), (250 - spread, -foot)), .36f - i * .1f);
            Mass(tone, $"1940,-20 {1290 + spread * 1.5f},-20 {1850 + spread},500 {1850 + spread},{foot} 2100,{foot + 130}");
        }
    }

    void Road()
    {
        Mass(.42f, "-280,-280 280,-280 280,110 -280,110", low: .92f);
        Paste(140, -50, new Cut().Oval(0, 0, 58), 1);
        Mass(.68f, "-280,70 ~-170,40 ~-30,76 ~130,52 280,80 280,280 -280,280", low: .78f);
        Paste(-150, 52, Hamlet(5).Muted(), .58f, .12f);
        Mass(.54f, "-280,140 ~-120,104 ~60,116 280,100 280,280 -280,280", low: .62f);
        Mass(.94f, "-10,112 ~-60,134 ~40,176 ~-10,226 -70,280 70,280 ~84,222 ~92,170 ~-34,134 0,112");
        Paste(176, 190, Tree(560, 4), .3f, .26f);
    }
}
