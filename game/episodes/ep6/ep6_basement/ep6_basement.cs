namespace Lantern.Rooms;

/// <summary>The long cellar under the kitchen, full of stored scenery; its floor gives way at the far end.</summary>
public sealed class ep6_basement : RoomScene
{
    protected override void Build()
    {
        (Width, Mood) = (2800, Moods.Cellar);
        Backlight(400, 380, 1600, .7f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);

        // the steps stay in the picture when the way up is switched off
        var steps = Stand(260, CellarSteps());
        Spot("120,300 400,300 400,640 120,640").UsedFrom(300, 700).LeadsTo<ep6_kitchen>().Highlights(steps).NotSaved();
        Stand(950, Cask());
        Stand(1400, Covered(), "GFX_BASEMENT_FURNITURE").Hotspot("INT_DECO_FORNITURE").Hidden();
        Hang(2000, 470, Radios.SwitchKnob(), "INT_HIDDEN_LEVER").Hidden().Hotspot(new ep6_basement_switch_Component());
        Spawn<ep6_switch>(1900, 690);
        var hole = At(2450, 720, Hole(), "DOOR_BASEMENT_DEADEND").Flat().NotSaved().UsedFrom(2250, 720).LeadsTo<ep6_deadEnd>().StandsOpen();

        // both areas span the whole depth; he is sent back to well before the first
        Area("TRG_BASEMENT_ENTRANCE", 700, 120, new ep6_basement_trigger_cannot_pass_Component { back_to_SP = Point(460, 720) });
        Area("TRG_NOMOREMATCHES", 1900, 120, new ep6_basement_trigger_nomorematches_Component());
        Group("DarkForeground", Darkness("GFX_BASEMENT_DARK", 640)).Hidden();
        AddMatchlight();
        LitBy(Ep6Cast.zizuvurazMatches);
        LitBy(SecondSeasonCast.zizuvurazLantern);
        Runs(new ep6_room_basement_Component { SpawnPoints = Spawns, SceneObjectsToDisable = [hole] }, new ep6_basement_event_last_match_Component());
    }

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
