namespace Lantern.Rooms;

/// <summary>A canvas sea is stored in the ship's hold, with a sun going down in it; a match shows it a yard at a time, and the floor gives way at the far end.</summary>
public sealed class ep6_basement : RoomScene
{
    protected override void Build()
    {
        (Width, Mood) = (2800, Moods.Ember);
        Depth(back: 660, far: .78f, near: .88f, tone: .1f);
        PaintHold();
        Walk = "120,676 2700,676 2700,810 120,810";

        // the steps stay in the picture when the way up is switched off
        var steps = Paste(250, 664, Stairway(), .05f);
        Spot("40,60 220,60 430,660 40,660").UsedFrom(440, 700).LeadsTo<ep6_kitchen>().Highlights(steps).NotSaved();
        var lookout = Paste(880, 668, Ep6MazeMarks.Figurehead(), .06f, .9f).Flip();
        Spot("750,240 960,240 1010,660 860,660").UsedFrom(690, 700).Hotspot("INT_BASEMENT_FIGUREHEAD").Highlights(lookout).Hidden();
        var furniture = Stand(1260, Ep6Cellar.FalseFurniture().Sized(1.1f), "GFX_BASEMENT_FURNITURE");
        Spot("1070,320 1420,320 1420,660 1070,660").UsedFrom(1030, 700).Hotspot("INT_DECO_FORNITURE").Highlights(furniture).Hidden();
        var sun = Paste(1780, 640, Ep6Cellar.StaringSun(), .06f, 1.3f);
        Paste(1500, 664, Ep6Cellar.Breakers(4, 150), .2f);
        Spot("1580,150 1980,150 1980,560 1580,560").UsedFrom(1540, 700).Hotspot("INT_BASEMENT_SUN").Highlights(sun).Hidden();
        var (up, down) = (Ep6Cellar.BrassLever(thrown: false), Ep6Cellar.BrassLever(thrown: true));
        // passed by matchlight, it shines; there is no time to look at it
        Hang(2190, 500, up, "GFX_LEVER_IN_PASSING");
        Hang(2190, 500, up, "INT_HIDDEN_LEVER")
            .States(("SideA", up), ("SideB", down))
            .UsedFrom(2100, 690)
            .Hidden()
            .Hotspot(new ep6_basement_switch_Component());
        Spawn<ep6_switch>(2100, 690);
        var marks = Paste(2400, 662, Ep6Cellar.HeightMarks(), .08f);
        Spot("2350,60 2450,60 2450,660 2350,660").UsedFrom(2290, 700).Hotspot("INT_BASEMENT_MARKS").Highlights(marks).Hidden();
        var cask = Paste(2620, 664, Cask(), .1f, .8f);
        Spot("2520,470 2720,470 2720,664 2520,664").UsedFrom(2620, 700).Hotspot("INT_BASEMENT_CASK").Highlights(cask).Hidden();
        var hole = At(2470, 740, Ep6Cellar.BrokenFloor(), "DOOR_BASEMENT_DEADEND")
            .Flat()
            .NotSaved()
            .UsedFrom(2270, 730)
            .LeadsTo<ep6_deadEnd>(null, new ClimbAway_Component { To = "ep6_deadEnd", Movement = "Crouch" })
            .StandsOpen();

        // both areas span the whole depth; he is sent back to well before the first
        Area("TRG_BASEMENT_ENTRANCE", 700, 120, new ep6_basement_trigger_cannot_pass_Component { back_to_SP = Point(460, 720) });
        Area("TRG_NOMOREMATCHES", 1900, 120, new ep6_basement_trigger_nomorematches_Component());
        Group("DarkForeground", Darkness("GFX_BASEMENT_DARK", 440)).Hidden();
        AddMatchlight();
        AddBoards();
        // the stairs were lit before he struck it
        LitBy(Ep6Cast.zizuvurazMatches, .7f);
        LitBy(SecondSeasonCast.zizuvurazLantern);
        Runs(new ep6_room_basement_Component { SpawnPoints = Spawns, SceneObjectsToDisable = [hole] }, new ep6_basement_event_last_match_Component());
    }

    /// <summary>The sky cloth is pale, so that whatever the match finds stands black before them.</summary>
    void PaintHold()
    {
        Backlight(300, 300, 2400, .5f);
        Mass(.1f, "-9,-9 2809,-9 2809,660 -9,660", low: .5f, Cover.Planks);
        Mass(.62f, "560,70 ~760,150 1000,60 ~1240,130 1480,50 ~1800,70 2080,50 ~2110,400 2090,660 500,660 ~560,400", low: 1);
        foreach (var x in new[] { 566, 1000, 1480, 2074 })
            Paste(x, 60, new Cut().Shade.Repeat(3, (cut, i) => cut.Taper(3, 22, $"0,0 ~{i * 22 - 22},-200 {i * 36 - 36},-520")), .5f);
        Gleam(1780, 360, 1000, 800, .9f);
        Paste(520, 664, Ep6Cellar.Breakers(6, 260).Leaning(.05f), .62f);
        Paste(480, 664, Ep6Cellar.Breakers(8, 200), .42f);
        Paving(Ground.Boards, "-9,660 2809,660 2809,1080 -9,1080", .56f, .2f);
        Ray("560,660 2090,660 2300,860 420,860", .4f, 0);
        Gleam(2230, 470, 420, 560, .5f, warm: true);
        Paste(2780, 662, Ep6Cellar.Timber().Leaning(-.2f), .04f);
        Ray("60,0 230,0 720,920 220,920", .75f, .05f, warm: true);
        Mass(.03f, "240,-9 2809,-9 2809,56 240,56");
        Mass(.03f, "-9,-9 50,-9 50,700 -9,720");
    }

    /// <summary>They part under his feet, wherever he stands when the last match has gone out.</summary>
    void AddBoards()
    {
        var boards = At(2300, 770, Ep6Cellar.PartingBoards(1), "GFX_BASEMENT_BOARDS").Flat().OverAll().NotSaved();
        boards
            .State("Creak1", new Animation(1.2f) { Frames = [Ep6Cellar.PartingBoards(1)], Opacity = (0, .5f) })
            .State("Creak2", new Animation(.8f) { Frames = [Ep6Cellar.PartingBoards(2), Ep6Cellar.PartingBoards(3)], Opacity = (.5f, .75f) })
            .State("Creak3", new Animation(.8f) { Frames = [Ep6Cellar.PartingBoards(4), Ep6Cellar.PartingBoards(5)], Opacity = (.75f, 1) })
            .State("Break", new Animation(1.6f) { Frames = [Ep6Cellar.PartingBoards(6)], Opacity = (1, 0) })
            .Prop!.Opacity = 0;
        Lender("FALLING", Ep6Cast.fallingDoctor);
    }

    /// <summary>As steep as a companion ladder.</summary>
    static Cut Stairway() =>
        new Cut().Line(22, "150,0 -170,640").Line(6, "190,0 190,160 -70,680").Repeat(12, (cut, i) => cut.Box(96 - i * 26, 40 + i * 52, 84, 11, 2));

    /// <summary>The flicker of the match, as a shade over the whole view. Each burning tells its end.</summary>
    void AddMatchlight()
    {
        var shade = BlackSheet("Lantern", clear: true);
        shade
            .State("LampShake", 2.5f, [shade.Cue.Fades(time => .12f + .06f * MathF.Sin(time * 11) * MathF.Sin(time * 3.8f))])
            .State("MatchFail", 2.5f, [shade.Cue.Fades(time => .12f + .6f * MathF.Sin(time / 2.5f * MathF.PI))])
            .Fades("Out", .6f, .12f, .66f)
            .State("Gone", 1.4f, [shade.Cue.Fades(time => .66f + .34f * Easing.Between(time, .6f, 1.4f))])
            .Raises("LampShake", 2.45f, "MATCH_ANIMATION_FINISHED")
            .Raises("MatchFail", 2.45f, "MATCH_ANIMATION_FINISHED")
            .Sounds("MatchFail", 1.2f, "SFX_MATCH");
    }
}
