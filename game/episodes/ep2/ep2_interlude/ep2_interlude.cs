namespace Lantern.Rooms;

/// <summary>From the graveyard along the cliffs to the school. The crows follow him on foot; when he looks round, so do they.</summary>
public sealed class ep2_interlude : RoomScene
{
    const float Road = 850;
    const float Size = .62f;
    const float Pace = 96;
    const float Stops = 14;
    const float GoesOn = 17.5f;

    protected override void Build()
    {
        (Mood, Width, Glare) = (Moods.Moonlight, 3500, 0);
        Distance();
        Cliffs();

        var view = CameraObject.Cue.Goes(time => new(960 + 1580 * Easing.Between(Walked(time), 60, 2380), 540));
        var dusk = Blackout().Cue.Seen(ep2_room_interlude.Seconds - 1.8f, fade: 1.5f);
        CameraObject.State("Idle", ep2_room_interlude.Seconds, [view, dusk, Inspector(), .. Enumerable.Range(0, 8).Select(Mourner)]);
        ChapterCard("ChapterCard", Ep2Cards.Chapter()).NotSaved().Hidden();
        Runs(new ep2_room_interlude_Component());
    }

    static float Walked(float time) => Pace * (time - Math.Clamp(time - Stops, 0, GoesOn - Stops));

    void Distance()
    {
        Heavens(1200, 720, .24f, .86f, stars: 220);
        Moon(1200, 470, 170);
        Billows(.5f, "-60,740 -60,420 160,380 330,470 520,500 640,600 860,660 900,740", low: .8f, puff: 40);
        Clouds(300, .56f, 5, 9);
        Sea(730, 1080);
        Parallax(.12f);

        // one shutter stands open
        Paste(2400, 560, HouseFront(1500, 900).Flame.Box(-478, 188, 80, 332), .3f, .3f);
        Paste(2690, 570, Church(900), .26f, .5f).Flip();
        Mass(.24f, "1880,900 1960,760 2010,740 2040,640 2090,560 ~2400,548 3500,590 3500,900", low: .5f);
        Fog(680, 900, .5f);
        Parallax(.55f);
    }

    void Cliffs()
    {
        Paste(60, Road, Church(820), .16f, .9f);
        foreach (var (x, grave, lean) in new[] { (380, Grave.Angel, 0), (500, Grave.Stone, .1f), (760, Grave.Cross, -.12f), (880, Grave.Obelisk, .04f) })
            Paste(x, Road + 4, Tomb(grave).Leaning(lean).Muted(), .2f, .75f);
        Paste(1040, Road + 4, GatePosts(260, 380), .06f, .7f);
        Paste(1500, Road + 8, Tree(560, 9, .7f, 6, .3f).Leaning(.45f), .05f);
        Paste(3180, Road + 4, Gate(300, 380), .05f, .9f);
        Paste(3420, Road + 4, GardenWall(300, 260), .05f, .9f);
        Mass(.03f, $"-9,{Road} 3509,{Road} 3509,1090 -9,1090");
        for (var x = 150; x < 3500; x += 310)
            Paste(x, Road + 6, Grasses(260, 22 + x % 3 * 9, x, wind: .5f), .03f);
    }

    Cue Inspector()
    {
        var gait = new Gait(People.Varaza, Size);
        var (stands, looksBack) = (People.Varaza.Draw(Pose.Idle), People.Varaza.Draw(Pose.Idle with { Back = 1 }));
        return Paste(700, Road, stands, .02f, Size)
            .Cue.Goes(time => new(640 + Walked(time), Road))
            .Looks(time =>
                time is < Stops or > GoesOn ? gait.After(Walked(time))
                : time is > Stops + .6f and < GoesOn - .5f ? looksBack
                : stands
            );
    }

    Cue Mourner(int place)
    {
        var (stands, looksBack) = (Crow(), Crow(Bird.LooksBack));
        return Paste(700, Road, stands, .02f, 1.05f + place % 3 * .08f)
            .Cue.Goes(time => new(480 - place * 100 + Walked(time), Road - Hop(time)))
            .Looks(time => time > Stops + .9f + place * .14f && time < GoesOn ? looksBack : stands);

        float Hop(float time) => time is > Stops and < GoesOn ? 0 : 9 * MathF.Abs(MathF.Sin(time * 7 + place * 2));
    }
}
