namespace Lantern.Rooms;

/// <summary>The stairs climb to a stern window full of sea; to one side, in lamplight, the wife looks towards it out of her frame.</summary>
public sealed class ep6_hall : ShipshapeRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Ep6HouseMoods.Cabin, 2400);
        Depth(back: 680, far: .64f, near: .78f, vanishing: 1600, tone: .12f);
        Backlight(1600, 240, 1500, .4f);
        Walls();
        var rails = Staircase();
        Walk = "120,700 2300,700 2300,835 120,835";

        // he draws the bolts facing left
        Stand(240, FrontDoor()).UsedFrom(350, 704).LeadsTo<ep6_frontyard>(FrontDoor(open: true), new ep6_hall_door_frontyard_Component());
        Doorway<ep6_library>(1080);
        Doorway<ep6_downCorridor>(2200);
        Spot("1440,420 1760,420 1880,690 1320,690").UsedFrom(1600, 704).LeadsTo<ep6_upCorridor>().Highlights(rails);
        Spot("1200,40 2000,40 1920,340 1280,340").UsedFrom(1400, 760).Hotspot("INT_HALL_WINDOW");
        Hang(470, 390, Ep6Fittings.Barometer())
            .UsedFrom(390, 720)
            .Hotspot("INT_BAROMETER")
            .Refuses(("INV_KNOB", "KNOB_WITH_BAROMETER"), ("INV_MENTORKEY", "KEY_WITH_BAROMETER"));
        Portrait();
        Runs(new ep6_room_Hall_Component { SpawnPoints = Spawns });
    }

    void Walls()
    {
        Planking(0, 2400, .18f, .62f);
        Paving(Ground.Tiles, "0,680 2400,680 2400,1080 0,1080", .66f, .3f);
        Murk(1250, 500, 1700, .7f);
        Ray("730,70 790,70 1040,740 ~760,780 480,740", .6f, .45f, warm: true);
        Paste(760, 0, BareLamp(70).Unlit(), .04f, .8f);
        Gleam(760, 730, 800, 160, .5f, warm: true);
        Gleam(340, 560, 620, 520, .35f);
        Gleam(2140, 520, 560, 560, .4f);

        foreach (var x in new[] { 30, 2380 })
            Paste(x, 684, Ep6Fittings.Rib(690), .04f);
    }

    ObjectBuilder Staircase()
    {
        Outside(Ep6HouseMoods.Salt, () => Inset(1600, 210, 0, "1150,0 2050,0 1930,420 1270,420", SeaView));
        var bars = Ep6Fittings.SternBars();
        Hang(1600, 420, bars, "background_hall").TrueSize().Tone(.05f).States(("Day", bars), ("AfterTown", Ep6Fittings.SternAtNight()));
        Flight("1430,428 1770,428", "1300,692 1900,692", 13, .86f, .6f);
        Ray("1300,692 1900,692 2080,900 1120,900", .4f, 0);
        return Hang(1600, 696, new Cut().Put(Ep6Fittings.Rail(), -310).Put(Ep6Fittings.Rail(), 310, flip: true)).Size(1 / .64f).Tone(.04f);
    }

    void SeaView()
    {
        Heavens(1640, 250, .62f, 1);
        Clouds(130, .76f, 2, 8);
        Sea(290, 430);
    }

    /// <summary>Unremarked; named by the letter; askew, with the key gone. While he reaches behind her, it drops into his hand.</summary>
    void Portrait()
    {
        const string canvas = "624,180 896,180 896,530 624,530";
        var key = Hang(780, 500, Ep6Keys.Attic().Sized(.7f));
        var lady = Hang(760, 130, Ep6Fittings.Wife(), "GFX_PORTRAIT").Size(1.25f);
        lady.State(
            "GivesKey",
            1.7f,
            [
                lady.Cue.Turns(time =>
                    9 * Easing.Between(time, .1f, .6f) + 3 * MathF.Sin(time * 7) * Easing.Between(time, .3f, .6f) * (1 - Easing.Between(time, .9f, 1.6f))
                ),
                key.Cue.Seen(.3f, 1.65f, .05f).Goes((0, 780, 500), (.5f, 780, 500), (.85f, 824, 622), (1.7f, 824, 618)),
            ]
        );
        Spot(canvas).UsedFrom(930, 706).Hotspot("INT_PORTRAIT1").Highlights(lady);
        var look = new ep6_hall_portrait2_inspect_Component { FIRST_SENTENCE = "PORTRAIT2_FIRST", NEXT_SENTENCE = "PORTRAIT2_FIRST" };
        var named = Spot(canvas).UsedFrom(930, 706).Hotspot("INT_PORTRAIT2", look, new ep6_hall_portrait_react_Component { LookAt = lady });
        named.Highlights(lady).Hidden();
        Hang(760, 130, Ep6Fittings.Wife(askew: true), "INT_PORTRAIT3").Size(1.25f).UsedFrom(930, 706).TakesTurns().Hidden().Hotspot();
    }
}
