using static Lantern.Art.Ep6MazeMarks;
using static Lantern.Art.Ep6Underground;

namespace Lantern.Rooms;

// How each room looks.
partial class ep6_maze
{
    const int Bank = 684;

    /// <param name="Light">The x of its light, and of its landmark.</param>
    /// <param name="Half">Half the width of the opening round the light.</param>
    /// <param name="Aside">How far from the landmark he stands to speak of it.</param>
    sealed record RoomView(int Room, Mood Mood, float Light, float Half, string Landmark = "", Func<Cut>? Look = null, float Aside = 240);

    static readonly int[] flooded = [5, 8, 12, 13, 16, 17];

    static readonly RoomView[] views =
    [
        new(1, Ochre, 860, 330, "DRIPSTONE", Hourglass),
        new(2, Amethyst, 620, 230, "ANCHOR", Anchor),
        new(3, Salt, 960, 440, "RIBS", Ribs),
        new(4, Ochre, 1290, 210, "BELL", Bell),
        new(6, Salt, 1130, 250, "THUNDER", ThunderSheet),
        new(7, Amethyst, 820, 300, "FIGUREHEAD", Figurehead),
        new(5, Lagoon, 500, 330, "WRECK", Wreck),
        new(8, Moods.Moonlight, 740, 220),
        new(12, Moods.Verdigris, 1280, 220, "BUOY", Buoy),
        new(13, Moods.Night, 700, 250, "MISTAKEN", Ep6Mistaken.InShell, 380),
        new(16, Lagoon, 1290, 210, "CHANDELIER", () => Chandelier(300, lit: false).Sized(1.3f).Raised(660)),
        new(17, Moods.Moonlight, 940, 420, "FORKS", Tuning),
        new(Bridge, Moods.Frost, 1100, 0),
        new(9, Brick, 630, 210, "DRUM", Drum),
        new(11, Moods.Midnight, 960, 300, "MOON", PaperMoon),
        new(14, Soot, 960, 340, "SANDBAGS", Sandbags),
        new(15, Soot, 700, 230, "SLEEPER", Ep6Mistaken.TuckedIn, 320),
        new(19, Moods.Claret, 1290, 210, "CLOUD", Cloud),
        new(20, Moods.Baize, 880, 230, "GUEST", Ep6Mistaken.AtTea, 250),
        new(21, Brick, 1000, 290, "HORSE", FlownHorse),
        new(22, Moods.Plush, 630, 210, "MASK", Mask),
        new(23, Moods.Afterglow, 780, 230, "ANGEL", Ep6Mistaken.Flown),
        new(Archway, Brick, 1320, 0),
    ];

    /// <summary>Where the piano is heard from, and the way that leads to it.</summary>
    static readonly (int Room, float Way)[] towardsPiano = [(12, 960), (16, 300), (17, 300)];

    RoomView View => views.First(view => view.Room == Shown);

    bool IsFlooded => flooded.Contains(Shown);

    void PaintRoom()
    {
        Mood = View.Mood;
        Backlight(View.Light, 400, 1000);
        if (Shown == Bridge)
            PaintGulf();
        else if (Shown == Archway)
            PaintArchway();
        else if (Shown == 13)
            PaintShell(View.Light);
        else if (Shown == 15)
            PaintBedchamber(View.Light);
        else if (Shown == 20)
            PaintNursery(View.Light);
        else if (Shown == 23)
            PaintGlory(View.Light);
        else if (caves.Any(room => room.Index == Shown))
            PaintRock(View.Light, View.Half);
        else
            PaintBrick(View.Light, View.Half);

        foreach (var (_, way) in towardsPiano.Where(heard => heard.Room == Shown))
            PaintHandprints(way);

        // one ray finds Edda
        if (Shown == 8)
        {
            Murk(View.Light + 200, 520, 900, .7f);
            Ray($"{View.Light - 190},0 {View.Light - 110},0 {View.Light + 240},{Foot} {View.Light - 240},{Foot}", .55f, .5f);
        }
    }

    void PaintRock(float light, float half)
    {
        Paste(light, Foot, Stalagmites(half * 2.4f, 330, Shown), .68f);
        Paste(light, Foot, Stalagmites(half * 2.4f, 130, Shown + 40), .5f);
        for (var ring = 0; ring < 4; ring++)
        {
            var middle = float.Lerp(light, 960, ring * .26f);
            Mass(
                .46f - ring * .15f,
                Grotto(middle, float.Lerp(half, 900, ring * ring / 14f + ring * .12f), 130 - ring * 44, Foot, Shown * 4 + ring),
                low: .62f - ring * .16f
            );
        }
        PaintFloor(Ground.Plain, light, half);
        FloorMaterial = "FS_STONE";
        if (IsFlooded)
            return;
        Paste(40, 900, Stalagmites(380, 420, Shown + 7), .02f);
        Paste(1900, 900, Stalagmites(380, 360, Shown + 9), .02f);
    }

    /// <summary>Whoever plays the piano has chalk on his hands, and has to stoop at every door. So who can't hear him finds him too.</summary>
    void PaintHandprints(float way)
    {
        var print = new Cut().Put(Ep6Prompter.LongHand(new Cut().Tone(.7f)), turn: 16);
        Paste(way - 116, 330, print, .1f, .8f).Flip();
        Paste(way + 112, 312, print, .1f, .8f);
    }

    void PaintBrick(float light, float half)
    {
        for (var ring = 0; ring < 3; ring++)
            Mass(.44f - ring * .17f, Arch(light, half + ring * 44, 120 + half * .8f, Foot), low: .66f - ring * .15f);
        Paste(960, Foot, Bricks(1940, 640, Shown), .3f);
        Paste(light, 120 + half * .8f, Voussoirs(half + 88, 46, 27), .08f);
        PaintFloor(Ground.Cobbles, light, half);
        PaintJoists();
    }

    /// <summary>The light comes over the floor towards the viewer, and brings the landmark's shadow.</summary>
    void PaintFloor(Ground ground, float light, float half)
    {
        Paving(ground, $"-9,{Foot} 1929,{Foot} 1929,1080 -9,1080", .44f, .1f);
        Ray($"{light - half},{Foot} {light + half},{Foot} {light + half * 2.2f},900 {light - half * 2.2f},900", .6f, .05f);
        if (View.Look != null && !IsFlooded)
            Shadow(light, Foot, View.Look(), 1.1f, -.4f, depth: .5f);
        Murk(light, 460, 1700, .5f);
    }

    /// <summary>Over the brick lies the floor of a stage; its light falls through the cracks.</summary>
    void PaintJoists()
    {
        for (var crack = 0; crack < 4; crack++)
        {
            var x = 200 + (crack * 470 + Shown * 130) % 1600;
            Ray($"{x},30 {x + 8},30 {x - 60},700 {x - 110},700", .22f, 0, warm: true);
        }
        Paste(960, 30, new Cut().Box(-980, 0, 1960, 40).Repeat(13, (cut, i) => cut.Box(i * 160 - 980, -30, 40, 34)), .02f);
    }

    void PaintGulf()
    {
        for (var ring = 0; ring < 4; ring++)
            Mass(.7f - ring * .14f, Grotto(1100, 200 + ring * 150, 240 - ring * 80, 1090, 70 + ring), low: .6f - ring * .14f);
        Fog(620, 900, .5f);
        Mass(.05f, "-9,-9 700,-9 600,110 540,300 520,640 600,730 590,770 520,830 500,1090 -9,1090", low: .2f);
        Paste(260, Foot, Bricks(520, 620, 2), .2f);
        Mass(.03f, "1929,-9 1560,-9 1650,160 1620,640 1560,730 1580,780 1660,860 1680,1090 1929,1090", low: .12f);
        Paving(Ground.Tiles, "-9,640 520,640 610,732 -9,732", .5f, .4f);
        Mass(.3f, "1620,640 1929,640 1929,732 1550,732");
        Paste(1080, 722, RopeBridge(1000), .04f);
        Walk = "60,652 520,652 580,698 1580,698 1640,652 1860,652 1860,724 60,724";
    }

    /// <summary>Cold where it comes in, warm round the lantern; the dark over the new wall is where it waits.</summary>
    void PaintArchway()
    {
        Mass(.12f, $"-9,-9 1929,-9 1929,{Foot} -9,{Foot}", low: .56f);
        Paste(960, Foot, Bricks(1940, 640, 4), .3f);
        Paving(Ground.Slabs, $"-9,{Foot} 1929,{Foot} 1929,1080 -9,1080", .42f, .1f);
        Gleam(260, 340, 900, 900, .9f);
        Paste(880, 350, Voussoirs(300, 64, 25), .08f);
        Mass(.08f, $"540,350 580,350 580,{Foot} 540,{Foot}");
        Mass(.08f, $"1180,350 1220,350 1220,{Foot} 1180,{Foot}", low: .4f);
        Mass(.01f, $"1490,{Foot} 1490,250 ~1560,110 ~1720,50 ~1880,110 1950,250 1950,{Foot}");
        Paste(1720, Foot, Ep6Prompter.WetWall(), .62f);
        Gleam(1340, 520, 620, 760, .7f, warm: true);
        Ray($"580,{Foot} 1180,{Foot} 1380,830 400,830", .55f, 0, warm: true);
        PaintJoists();
    }

    void AddLandmarks()
    {
        foreach (var view in views.Where(view => view.Look != null && IsIn(view.Room)))
        {
            var landmark = Fixture(view.Light, Foot + 6, view.Look!(), .07f, $"INT_MAZE_{view.Landmark}");
            Only([view.Room], landmark.UsedFrom(view.Light + (view.Light < 900 ? view.Aside : -view.Aside), 668).Hotspot().TakesTurns());
        }
    }

    /// <summary>A ledge is all that is left of the floor.</summary>
    void Flood()
    {
        Mass(.04f, $"-9,{Bank - 7} 1929,{Bank - 7} 1929,{Bank} -9,{Bank}");
        Water(Bank);
        InWater("ZizuvurazLantern", Bank);
        Walk = "60,644 1860,644 1860,680 60,680";
    }
}
