using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>That night, forty years ago: lamps lead from the doctor's door to a far lantern, and crows queue the whole way. The road becomes the theatre, and that its stage.</summary>
public sealed class ep8_coldOpen2 : Ep8Film
{
    const int Foot = 690;

    /// <summary>The middle of the theatre's front.</summary>
    const int Porch = 3260;

    /// <summary>How much slower than the road the hills pass by, with the theatre before them.</summary>
    const float Far = .3f;

    /// <summary>The camera rests on the last view: theatre and stage lie there.</summary>
    static readonly SKRect lastView = new(1900, 0, 3840, 1080);

    /// <summary>It has not come to rest yet when the mist rises.</summary>
    static readonly SKRect nearing = new(1400, 0, 3840, 1080);

    protected override void Build()
    {
        (Mood, Width) = (Moods.Night, 3840);
        Depth(Foot, far: .66f, near: .78f, tone: .06f);
        (Glare, Haze) = (0, .02f);
        PaintDistance();
        PaintRoad();
        FloorMaterial = "FS_GRAVEL";
        Walk = "120,716 3780,716 3780,835 120,835";
        Himself("Rirevezer", "INT_RIREVEZER");
        LookAtRoad();
        Fog(560, 780, .6f);
        PictureGroup("fog_bg", () => Gleam(3400, 600, 860, 400, .8f), new(2960, 390, 3840, 810)).NotSaved();
        var fog = Particles(1920, 500, Weather.Motes(3600, 700));

        PictureGroup("bg_front", PaintFront, nearing).Hidden().NotSaved();
        PictureGroup("bg_mist", PaintMist, nearing).Hidden().NotSaved().Fades("Thickens", .5f, 0, 1).Fades("Clears", .8f, 1, 0);
        PictureGroup("bg_theatre", PaintTheatre, lastView).Hidden().NotSaved();
        Point(3070, 520).Speaks("House", Regulars.Playwright.Voice);
        Spot("2860,520 3130,520 3130,706 2860,706").Talks("ACT_HOUSE", "ep8_house_in_bed").Hidden().NotSaved().UsedFrom(2820, 740);
        Group(
                "HOUSE",
                Spot("2320,10 2480,10 2480,120 2320,120").UsedFrom(2520, 740).Hotspot("INT_HOUSE_MASK").NotSaved(),
                Spot("2830,0 3840,0 3840,380 2830,430").UsedFrom(3300, 740).Hotspot("INT_HOUSE_BOXES").NotSaved(),
                Spot("1920,870 2840,870 2860,795 2940,795 2950,870 3840,870 3840,1080 1920,1080").Hotspot("INT_HOUSE_STALLS").WithoutWalking().NotSaved()
            )
            .Hidden();
        PictureGroup("bg_stage", PaintStage, lastView).Hidden().NotSaved();
        Obstacle("road_closed", "1880,600 1980,600 1980,900 1880,900").Hidden().NotSaved();
        Front(2880, 1060, Seats(15).Muted().Inked(), "fg_theatre").Hidden().NotSaved();
        At(2880, 850, new Cut().Repeat(4, (cut, i) => cut.Put(Playhouse.Dish(), (i - 1.5f) * 520)), "fg_stage").Flat().Hidden().NotSaved();
        Bystander(2800, 730, Regulars.YoungVaraza, pose: Pose.Reading, name: "varaza").Flat().Hidden().NotSaved();
        var look = new ep8_theatre_inspect_Component
        {
            teleport_point = Point(3150, 740),
            RP = Point(3600, 740),
            LP = Point(2500, 400),
        };
        var curtain = Hang(2400, 590, ShutCurtain(1), "int_theatre").Size(1 / Picture.SizeAt(Foot)).Hidden().NotSaved().UsedFrom(2470, 730).Hotspot(look);
        curtain.With(new CustomInteractive { CursorHighlight = CursorPicture.Door }); // behind it the prologue ends
        Cut[] parting = [.. Enumerable.Range(0, 8).Select(step => ShutCurtain(1 + step * .4f))];
        curtain.State("Parts", 1, [curtain.Cue.Looks(time => parting[(int)(7 * Easing.Between(time, .3f, .9f))])]);
        Point(2880, 0, "Courtains-anim")
            .NotSaved()
            .State("Close", ep8_theatre_inspect.PlaySeconds, [.. Players(), Curtain("courtain-left", 2410, 1500), Curtain("courtain-right", 3350, 4260)])
            .Sounds("Close", ep8_theatre_inspect.PlaySeconds - 4.6f, "SFX_LONG_SWOOSH_1");
        Text(2880, 950, 54, "FT_PLAY", autohide: true).Object.Get<FloatingText>()!.Width = 1700;

        // ten seconds of walking from where he begins, and so far right that the camera has reached its end
        var arrival = new ep8_coldOpen_trigger_Component
        {
            fog = fog,
            Doors = Point(Porch, 718),
            SpawnTheatre = Point(3700, 740),
            Enter_scene = Point(3250, 740),
            theatre_tint = new(1, .9f, .74f),
        };
        Area("TRG_THEATRE", 3050, 160, arrival).NotSaved();

        Point(0, 0, "rirevezer_tint").NotSaved().With(new CharacterTint { CharacterName = "Rirevezer", Tint = new(.8f, .84f, .9f) });
        BlackSheet("GFX_blackscreen_coldOpen").Fades("BlackscreenShow", .1f, 1, 1).Fades("BlackscreenShowing", 1, 0, 1).Fades("BlackscreenHiding", 1, 1, 0);
        ScreenText("RirevezerUI", 960, 520).NotSaved();
        var wind = Point(0, 0).LoopsSound("AMB_COLDOPEN").With(new QEVAudioSource());
        Runs(new ep8_room_coldOpen2_Component { SpawnPoint = Spawn<ep8_startoptions>(260, 740), Ambient = wind });
    }

    /// <param name="gap">How far it stands open at its foot.</param>
    static Cut ShutCurtain(float gap) =>
        new Cut()
            .Put(Playhouse.HouseCurtain(640, 470), 0, 470)
            .Flame.Shape($"{-34 * gap},0 ~{-6 * gap},120 0,{300 + 30 * gap} ~{6 * gap},120 {34 * gap},0")
            .Put(Valance(640, 80, 5), 0, 474);

    void PaintDistance()
    {
        Heavens(2100, 600, .24f, .86f, stars: 240);
        Hill(.6f, "0,560 ~500,520 ~1200,600 ~2000,560 ~2600,540 3840,600");
        Ray("1960,250 1960,274 300,420 300,20", .6f, 0, warm: true);
        Ray("1960,250 1960,274 2600,350 2600,160", .6f, .2f, warm: true);
        Paste(
            1960,
            580,
            Ep8Backstage.UpperFront().Put(new Cut().Flame.Box(-380, 0, 760, 290).Body.Repeat(6, (cut, i) => cut.Box(i * 140 - 370, 0, 40, 290))),
            .3f,
            .48f
        );
        Fog(480, 720, .9f);
        Parallax(Far);
    }

    void PaintRoad()
    {
        Paving(Ground.Cobbles, $"-40,{Foot} 3880,{Foot} 3880,1080 -40,1080", .66f, .3f);
        Mass(.06f, $"-9,-9 420,-9 400,150 330,190 320,{Foot} -9,{Foot}", low: .26f, Cover.Stone);
        Paste(150, 250, SashWindow().AtNight(), .04f, .6f);
        Paste(130, Foot, DoorAjar().Unlit(), .05f, .64f);
        Paste(322, 340, BracketLantern(red: true).Unlit(), .04f, .7f);
        Ray($"70,{Foot} 190,{Foot} 860,1080 260,1080", .7f, .1f, warm: true);
        foreach (var (lamp, x) in new[] { 900, 1560, 2220, 2760, 3540 }.Index())
        {
            Gleam(x, 300, 420, 420, .6f, warm: true);
            Gleam(x, 750, 620, 170, .7f, warm: true);
            Paste(x, Foot + 6, StreetLamp().Unlit(), .03f, .72f);
            Paste(x + 330, Foot, Fence(760, 130).Put(Playhouse.Queue(1 + lamp * 2, 76), 340, 126, flip: true), .05f, .72f);
        }
        Paste(1260, Foot, Tree(620, 4, .2f), .16f);
        Paste(2440, Foot, Tree(420, 7, .2f), .16f);
    }

    /// <summary>Each lamp, the first crows, the doctor's door, and the theatre at the end. They are gone with the road.</summary>
    void LookAtRoad()
    {
        var door = Spot("64,430 200,430 200,690 64,690").UsedFrom(250, 730).Hotspot("INT_DOCTORS_DOOR").NotSaved();
        var theatre = Spot("1740,250 2180,250 2180,585 1740,585").Hotspot("INT_FAR_THEATRE").WithoutWalking().NotSaved();
        var red = Spot("340,310 480,310 480,450 340,450").UsedFrom(560, 740).Hotspot("INT_DOCTORS_LAMP").NotSaved();
        List<ObjectBuilder> sights = [door, red, theatre.With(new SimpleParallax { MultiplierX = 1 - Far, useRoomCameraAsTarget = true })];
        foreach (var (lamp, x) in new[] { 900, 1560, 2220, 2760 }.Index())
            sights.Add(Spot($"{x - 34},230 {x + 34},230 {x + 34},{Foot} {x - 34},{Foot}").UsedFrom(x - 90, 730).Hotspot($"INT_ROAD_LAMP{lamp + 1}").NotSaved());
        foreach (var (queue, (from, to)) in new[] { (1440, 1510), (1990, 2170), (2540, 2830) }.Index())
            sights.Add(Spot($"{from},530 {to},530 {to},620 {from},620").Hotspot($"INT_ROAD_CROWS{queue + 1}").NotSaved());
        Group("ROAD", [.. sights]);
    }

    /// <summary>Where the road ends: the same house, as large as it is.</summary>
    void PaintFront()
    {
        Mass(.3f, $"1390,-9 3850,-9 3850,{Foot} 1390,{Foot}", low: .9f);
        Gleam(Porch, 60, 1500, 700, .7f, warm: true);
        Paving(Ground.Cobbles, $"1390,{Foot} 3850,{Foot} 3850,1080 1390,1080", .66f, .3f);
        Outside(Ep8BackstageMoods.Gilding, () => Mass(.7f, $"{Porch - 390},390 {Porch + 390},390 {Porch + 390},{Foot} {Porch - 390},{Foot}", low: .96f));
        Ray($"{Porch - 380},{Foot} {Porch + 380},{Foot} {Porch + 760},1080 {Porch - 760},1080", .8f, 0, warm: true);
        Paste(Porch, Foot, Playhouse.Portal().Unlit(), .12f, .78f);
        Paste(Porch, Foot - 2, Ep8Backstage.UpperFront(), .08f);
        foreach (var aside in new[] { -380, -150, 150, 380 })
            Paste(Porch + aside, Foot + 2, Pilaster(760), .05f, .39f);
        Paste(2780, Foot, Fence(1500, 130).Put(Playhouse.Queue(9, 76), 700, 126, flip: true), .05f, .72f);
        Paste(2200, Foot + 6, StreetLamp().Unlit(), .03f, .72f);
    }

    /// <summary>Between the theatre that is far and the one that is near: only its light comes through.</summary>
    void PaintMist()
    {
        Mass(.78f, "1390,-9 3850,-9 3850,1080 1390,1080", low: .62f);
        Gleam(Porch, 480, 1100, 900, 1, warm: true);
    }

    void PaintTheatre()
    {
        Mood = Ep8BackstageMoods.Gilding;
        Mass(.2f, $"1890,-9 3850,-9 3850,{Foot} 1890,{Foot}", low: .56f);
        Gleam(3100, 560, 1300, 800, .9f, warm: true);
        for (var box = 0; box < 8; box++)
            Paste(2960 + box % 4 * 250, 190 + box / 4 * 230 - box % 4 * 16, Playhouse.Loge(), .06f, .8f);
        Paving(Ground.Boards, $"1890,{Foot} 3850,{Foot} 3850,1080 1890,1080", .62f, .2f);
        Mass(.04f, $"1890,-9 2810,-9 2810,60 2780,90 2780,590 2810,600 2810,{Foot + 10} 1890,{Foot + 10}", low: .14f);
        Paste(2400, 590, new Cut().Flame.Line(6, "-336,0 -336,490 336,490 336,0").Line(2, "-354,0 -354,508 354,508 354,0").Box(-500, -14, 910, 4), .04f);
        Paste(2400, 112, Items.Mask(), .04f, .9f);
        Ray("2370,594 2430,594 3500,860 2700,1000", .6f, 0, warm: true);
        Paste(3000, Foot + 16, Ep8Child.InBed(), .04f, .72f).Flip();
    }

    void PaintStage()
    {
        Mood = Moods.Plush;
        Mass(.3f, $"1890,-9 3850,-9 3850,{Foot} 1890,{Foot}", low: .62f);
        Paving(Ground.Boards, $"1890,{Foot} 3850,{Foot} 3850,1080 1890,1080", .66f, .3f);
        Paste(2880, Foot, new Cut().Shape("-380,0 ~-430,290 ~-260,540 ~0,610 ~260,540 ~430,290 380,0"), .94f);
        Ray($"2500,{Foot} 3260,{Foot} 3640,1080 2120,1080", .8f, 0, warm: true);
        Paste(3060, 250, Ep8HouseFlats.Cloud(220), .5f);
        Paste(2640, 290, Ep8HouseFlats.Cloud(160), .6f);
        Paste(3070, Foot, Mansion().Unlit().Put(Ep8Rigging.Brace(280, 150), 436), .7f, .32f);
        Paste(2880, -6, Valance(1960, 110, 9), .03f);
    }

    /// <summary>Roro prompts, Zavavir has the last line and does not say it, and the child sits before the footlights.</summary>
    IEnumerable<Cue> Players()
    {
        var (from, to) = (ep8_theatre_inspect.LastLineAt, ep8_theatre_inspect.LastLineAt + ep8_theatre_inspect.LineSeconds);
        Cut[] waits = [People.YoungZavavir.Draw(Pose.Idle)];
        Cut[] talks = [People.YoungZavavir.Draw(Pose.Talk), People.YoungZavavir.Draw(Pose.Talk with { Mouth = .2f, NearHand = new(104, -16) })];
        Cut[] prompts = [People.Roro.Draw(Pose.Reading), People.Roro.Draw(Pose.Reading with { Lean = 10, Nod = -6, Mouth = 1 })];
        yield return Paste(2640, Foot + 20, waits[0], .03f, .7f)
            .Cue.Seen(0, fade: .01f)
            .Looks(time => Cue.InTurn(time > from && time < to ? talks : waits, time * 5));
        yield return Paste(2500, Foot + 24, prompts[0], .03f, .7f).Cue.Seen(0, fade: .01f).Looks(time => prompts[time > from - 1.2f && time < from ? 1 : 0]);
        yield return Paste(3380, 1030, Ep8Child.InBed().Silhouette(), .02f, 1.1f).Flip().OverPeople().Cue.Seen(0, fade: .01f);
    }

    /// <summary>It opens on the play, and shuts on it.</summary>
    Cue Curtain(string name, float shut, float open) =>
        Hang(shut, 0, Ep8Finale.Tab(1080), name)
            .TrueSize()
            .OverPeople()
            .Hidden()
            .NotSaved()
            .Cue.Goes((.6f, shut, 0), (2.4f, open, 0), (ep8_theatre_inspect.PlaySeconds - 4.6f, open, 0), (ep8_theatre_inspect.PlaySeconds - .4f, shut, 0));
}
