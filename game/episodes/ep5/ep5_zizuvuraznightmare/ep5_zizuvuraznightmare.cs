namespace Lantern.Rooms;

/// <summary>The doctor's dream: a chequered causeway through red air, among doors that drift loose, towards one eye and the place for another.</summary>
public sealed class ep5_zizuvuraznightmare : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        (Mood, Width) = (Moods.Fever, 3600);
        Depth(back: 690, far: .72f, near: .84f, tone: .08f);
        Glare = 0;
        Heavens(2400, 720, .3f, .82f);
        DriftingDoors();
        Parallax(.5f);
        Paste(2000, 250, Ep5Dream.Eye(), .03f, .7f).Hotspot("INT_DREAM_EYE").WithoutWalking();
        Paste(2840, 250, Ep5Dream.Socket(), 0, .7f).Hotspot("INT_DREAM_SOCKET").WithoutWalking();
        Paving(Ground.Tiles, "0,690 3600,690 3600,1080 0,1080", .8f, .44f);
        Mass(.02f, "-9,836 ~500,870 ~1100,830 ~1800,876 ~2500,836 3609,870 3609,1090 -9,1090");
        foreach (var (i, (x, size, lean)) in new[] { (90, 1.3f, .1f), (560, .9f, -.1f), (960, 1.2f, .12f), (3470, 1.1f, -.06f) }.Index())
        {
            Ray($"{x - 90 * size},690 {x + 90 * size},690 {x + 130 * size - 120},850 {x - 130 * size - 120},850", .4f, 0, warm: true);
            Paste(x, 692, PanelDoor().Leaning(lean).Flame.Box(-80, 0, 160, 6), .06f, size);
            if (x < Scene.View)
                LightUnder(x, size, after: 1 + i * 1.2f);
        }
        Ray("1240,690 1440,690 1620,860 1200,860", .8f, .1f, warm: true);
        Paste(1340, 692, Ep5Dream.ReadersDoor().Leaning(-.05f), .04f, .85f).UsedFrom(1200, 740).Hotspot("INT_DREAM_READER");
        Spot("0,50 280,50 230,684 0,684").UsedFrom(230, 740).Hotspot("INT_DREAM_WAY_IN");
        Spot("480,320 630,320 630,680 480,680").UsedFrom(560, 730).Hotspot("INT_DREAM_DOOR");
        Spot("850,180 1070,180 1070,680 850,680").UsedFrom(950, 730).Hotspot("INT_DREAM_OWN_DOOR");
        Walk = "120,704 3500,704 3500,820 120,820";
        LongShadow();
        // each area spans the whole depth and arms the next; the man waits out of sight
        var last = Area(
                "TRG_DREAM_3",
                2200,
                80,
                new ep5_zizuvuraznightmare_trg_deafcomes_Component
                {
                    Text = "WAKENIGHT_TXT_4",
                    Waypoint1 = Point(2900, 720),
                    Waypoint2 = Point(2420, 750),
                }
            )
            .Hidden()
            .NotSaved();
        var second = Area("TRG_DREAM_2", 1500, 80, new ep5_zizuvuraznightmare_trg_Component { Text = "WAKENIGHT_TXT_3", NextTrigger = last })
            .Hidden()
            .NotSaved();
        Area("TRG_DREAM_1", 800, 80, new ep5_zizuvuraznightmare_trg_Component { Text = "WAKENIGHT_TXT_2", NextTrigger = second }).NotSaved();
        Runs(new ep5_zizuvuraznightmare_Component { ZizuvurazSpawnPoint = Spawn<ep5_opening>(370, 750), SinisterManSpawnPoint = Point(3450, 720) });
    }

    /// <summary>Before there is anything else to be seen, somebody is at home behind one door after another.</summary>
    void LightUnder(float x, float size, float after)
    {
        var crack = OverTheDark("", new Cut().Flame.Box(-80 * size, 0, 160 * size, 6 * size));
        AtFirst(6, crack.Cue.Seen(after, 5.9f, .8f).Goes(_ => new(x, 690)));
    }

    /// <summary>Of the man who waits out of sight: with every step that is heard it lies farther into the picture, until he follows it.</summary>
    void LongShadow()
    {
        const float Step = .62f;
        var lying = Ep5CityPeople.SinisterMan.Draw(Pose.Reach).Silhouette(-1).Warped(new(0, -2.4f, 0, .34f, 0, 0, 0, 0, 1));
        var shadow = At(3560, 738, lying, "GFX_LONG_SHADOW").Flat().NotSaved();
        shadow.State(
            "Comes",
            7.5f,
            [shadow.Cue.Fades(time => .6f * (Easing.Between(time, 0, .5f) - Easing.Between(time, 6, 7.5f))).Goes(time => new(Foot(time), 738))]
        );

        static float Foot(float time)
        {
            var steps = MathF.Min(time / Step, 8);
            return 3900 - 90 * (MathF.Floor(steps) + Easing.Between(steps % 1, 0, .5f));
        }
    }

    void DriftingDoors()
    {
        for (var i = 0; i < 34; i++)
        {
            var far = i % 3;
            Paste(
                40 + i * 88,
                400 + 230 * MathF.Sin(i * .55f) + far * 40,
                new Cut().Put(PanelDoor().Muted(), turn: 32 * MathF.Cos(i * .55f)),
                .26f + far * .1f,
                .36f - far * .1f
            );
        }
        Fog(520, 760, .5f);
    }
}
