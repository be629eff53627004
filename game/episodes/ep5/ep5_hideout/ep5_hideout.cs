namespace Lantern.Rooms;

/// <summary>The room behind the safe: a wind machine, piped into a masked figure on a chair.</summary>
public sealed class ep5_hideout : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(1400, 420, 900, .7f);
        Floor();
        Wall(Cover.Stone);
        LeftEdge.Exits<ep5_brickeduphouse>();
        Spawn<ep5_hideoutmask>(1150, 700);
        Area("TRG_MACHINE", 820, 80, new ep5_hideout_trg_machine_Component { SfxFearMaskId = "SFX_FEAR_MASK" }).TriggeredOnlyBy("Player");

        var machine = Stove(400).Put(Wheel(), 0, 200, .5f);
        Stand(1640, machine, "SCN_MACHINE")
            .States(("running", machine), ("stopping", machine), ("stopped", machine.Unlit()))
            .Then("stopping", "stopped")
            .Hotspot("INT_MACHINE", new ep5_hideout_int_machine_Component());
        var thing = Stand(1320, Ep5CityProps.Understudy(masked: true), "SCN_THING").Hotspot("INT_THING", new ep5_hideout_int_thing_Component());
        thing.Object.Get<InteractiveObject>()!.HasReact = false;
        Stand(1320, Ep5CityProps.Understudy(masked: false), "INT_THING_BODY").Hidden().Hotspot();

        // she stands near enough for his lamp, and never bars the way out
        At(930, 640, Ep5CityPeople.PrayingWoman.Draw(Pose.Idle), "PRAYING_WOMAN").Flat().Hidden().AudibleWithin(2000).Hotspot();
        Obstacle("PrayingWomanObstacle", "890,620 970,620 970,655 890,655").Hidden();
        Point(930, 640, "AFTERMACHINE_LOOKAT");

        LitBy(Ep5Cast.zizuvurazLamp);
        BlackSheet("CANDLE_DIM_EFFECT", clear: true).Fades("Dimming", 1.5f, 0, 1).Fades("Back", 1, 1, 0);
        AddFlashback();
        Runs(new ep5_room_hideout_Component { Spawn_Points = Spawns, GetableObjectsList = ["SCN_THING"] });
    }

    void AddFlashback()
    {
        Card("HideOut-flashback", new Cut().Pale.Box(-700, -330, 1400, 700)).NotSaved().Hidden();
        var (bare, masked) = (People.Vezir.Draw(Pose.Idle), (People.Vezir with { Mask = new(Ep5CityProps.WornMask) }).Draw(Pose.Idle));
        Hang(960, 820, bare, "GFX_VEZIR_SECRET")
            .OverAll()
            .State("put-mask", 2, bare, People.Vezir.Draw(Pose.Reach), masked)
            .Speaks("Vezir", Regulars.Vezir.Voice)
            .NotSaved()
            .Hidden();
        Card("mask-flashback", Items.Mask().Sized(4)).NotSaved().Hidden();
    }
}
