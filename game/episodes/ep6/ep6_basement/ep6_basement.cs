namespace Lantern.Rooms;

/// <summary>A ship's hold full of stored scenery, which a match shows one bay at a time; its floor gives way at the far end.</summary>
public sealed class ep6_basement : RoomScene
{
    protected override void Build()
    {
        (Width, Mood) = (2800, Moods.Tallow);
        Depth(back: 660, far: .78f, near: .88f, tone: .1f);
        PaintHold();
        Walk = "120,676 2700,676 2700,810 120,810";

        // the steps stay in the picture when the way up is switched off
        var steps = Paste(250, 664, Stairway(), .05f);
        Spot("40,60 220,60 430,660 40,660").UsedFrom(440, 700).LeadsTo<ep6_kitchen>().Highlights(steps).NotSaved();
        var lookout = Paste(880, 668, Ep6MazeMarks.Figurehead(), .06f, .9f).Flip();
        Spot("750,240 960,240 1010,660 860,660").UsedFrom(690, 700).Hotspot("INT_BASEMENT_FIGUREHEAD").Highlights(lookout).Hidden();
        var furniture = Stand(1330, Ep6Cellar.FalseFurniture().Sized(1.1f), "GFX_BASEMENT_FURNITURE");
        Spot("1140,320 1490,320 1490,660 1140,660").UsedFrom(1090, 700).Hotspot("INT_DECO_FORNITURE").Highlights(furniture).Hidden();
        var sun = Paste(1800, 664, Ep6Cellar.StaringSun(), .08f, .94f);
        Spot("1640,280 1960,280 1960,640 1640,640").UsedFrom(1540, 700).Hotspot("INT_BASEMENT_SUN").Highlights(sun).Hidden();
        Hang(2190, 500, Ep6Cellar.BrassLever(), "INT_HIDDEN_LEVER").UsedFrom(2100, 690).Hidden().Hotspot(new ep6_basement_switch_Component());
        Spawn<ep6_switch>(2100, 690);
        var hole = At(2470, 740, Ep6Cellar.BrokenFloor(), "DOOR_BASEMENT_DEADEND").Flat().NotSaved().UsedFrom(2270, 730).LeadsTo<ep6_deadEnd>().StandsOpen();

        // both areas span the whole depth; he is sent back to well before the first
        Area("TRG_BASEMENT_ENTRANCE", 700, 120, new ep6_basement_trigger_cannot_pass_Component { back_to_SP = Point(460, 720) });
        Area("TRG_NOMOREMATCHES", 1900, 120, new ep6_basement_trigger_nomorematches_Component());
        Group("DarkForeground", Darkness("GFX_BASEMENT_DARK", 440)).Hidden();
        AddMatchlight();
        LitBy(Ep6Cast.zizuvurazMatches);
        LitBy(SecondSeasonCast.zizuvurazLantern);
        Runs(new ep6_room_basement_Component { SpawnPoints = Spawns, SceneObjectsToDisable = [hole] }, new ep6_basement_event_last_match_Component());
    }

    /// <summary>The planks are pale, so that whatever the match finds stands black before them.</summary>
    void PaintHold()
    {
        Backlight(300, 300, 2400, .5f);
        Mass(.42f, "-9,-9 2809,-9 2809,660 -9,660", low: .84f);
        for (var y = 60; y < 660; y += 46)
            Shadow($"-9,{y} 2809,{y} 2809,{y + 3} -9,{y + 3}", .35f);
        Paving(Ground.Boards, "-9,660 2809,660 2809,1080 -9,1080", .56f, .2f);
        Shadow(960, 660, new Cut().Put(Ep6MazeMarks.Figurehead(), flip: true), 1.2f, 1.2f, depth: .4f);
        foreach (var x in new[] { 590, 1090, 1560, 2040, 2740 })
            Paste(x, 662, Ep6Cellar.Timber(), .16f);
        Paste(2400, 662, Ep6Cellar.HeightMarks(), .2f);
        Paste(2620, 664, Cask(), .1f, .8f);
        Ray("60,0 230,0 720,920 220,920", .75f, .05f, warm: true);
        Mass(.03f, "240,-9 2809,-9 2809,56 240,56");
        Mass(.03f, "-9,-9 50,-9 50,700 -9,720");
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
            .Fades("Out", .6f, .12f, .75f)
            .Raises("LampShake", 2.45f, "MATCH_ANIMATION_FINISHED")
            .Raises("MatchFail", 2.45f, "MATCH_ANIMATION_FINISHED")
            .Sounds("MatchFail", 1.2f, "SFX_MATCH");
    }
}
