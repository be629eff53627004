/*
 * Builds the meadow before the mill, with the wheel, the dynamo, the bicycle and the playroom
 * door. Build paints the landscape, then Wheel and Bike add the parts that change. Variants of the
 * dynamo and the bicycle lie on one place with all but the first hidden, so that they can be
 * swapped by name. ep7_room_MillExt gets its sound sources and doors from here as fields.
 */
namespace Lantern.Rooms;

/// <summary>A wheel as high as its mill stands in the green morning; across the meadow a swing hangs from a willow.</summary>
public sealed class ep7_millExt : VillageRoom
{
    protected override void Build()
    {
        Mood = Ep7Mill.Willow;
        Depth(back: 700, far: .6f, near: .7f, tone: .1f);
        Heavens(1560, 560, .58f, 1);
        Gleam(1580, 420, 1100, 1000, .8f);
        Clouds(200, .86f, 3);
        Billows(.76f, "-60,540 200,470 480,520 760,450 1000,520 1500,570 2000,520 2000,720 -60,720", low: .9f, puff: 44);
        Billows(.62f, "-60,600 260,590 560,630 900,590 1400,660 2000,640 2000,720 -60,720", low: .8f, puff: 26);
        Mass(.62f, "-9,694 ~500,684 1929,698 1929,1090 -9,1090", low: .26f);
        Mass(.84f, "-9,738 ~400,756 ~860,736 1030,702 1130,702 ~980,770 ~460,806 -9,796", low: .6f);
        Paste(290, 704, Grasses(300, 60, 2), .2f);
        Paste(70, 700, Ep7Mill.WillowTree(), .06f);
        Paste(1140, 702, Ep7Mill.House(), .16f);
        Mass(.4f, "1340,398 1620,398 1690,710 1660,710 1600,460 1540,710 1510,710 1574,422 1340,422");
        Paste(1640, 66, Ep7Mill.Flume(), .08f);
        Paste(1270, 540, new Cut().Flame.Line(3, "0,0 ~-50,60 ~-40,200 -60,280"), .1f);
        Hang(1070, 716, Ep7Mill.Scales().Sized(.7f), "GFX_SCALES_ON_STEP").TrueSize().Tone(.1f).Hidden();
        Murk(1150, 480, 1500, .55f);
        (Walk, FloorMaterial) = ("40,728 1500,728 1500,800 1880,800 1880,830 40,830", "FS_GRASS");
        // Kept in a variable because the room graph needs it twice: as the place he looks toward
        // when the statue falls, and as the door to disable on the chase.
        var yard = LeftEdge.LeadsTo<ep7_yard>().NotSaved();
        var swing = Paste(330, 150, Ep7Mill.Swing(470), .08f).UsedFrom(210, 740).Hotspot("INT_SWING");
        // One whole sine fits the 4 seconds of the loop, so its end meets its start: 1.4 at 1
        // second, -1.4 at 3.
        Always(4, swing.Cue.Turns(time => 1.4f * MathF.Sin(time * MathF.Tau / 4)));
        // The bill as read close up. The door below carries the same drawing small, and its graph
        // shows this one through Sprite.
        var bill = NearView(Ep7Mill.Bill(), "GFX_PLAYROOM_BILL").HeldUp();
        Stand(1070, PlankDoor().Put(Ep7Mill.Bill(), 0, 250, .16f))
            .LeadsTo<ep7_playRoom>(
                PlankDoor(open: true),
                new ep7_millExt_playroom_door_react_Component
                {
                    Sprite = bill,
                    Pre_image_delay = 1,
                    Post_image_delay = .3f,
                }
            );
        Wheel();
        Bike();
        Runs(
            new ep7_room_MillExt_Component
            {
                SpawnPoints = Spawns,
                swing_audio_source = SoundSource(330, 400, "swing"),
                mill_audio_source = SoundSource(1600, 500, "mill"),
                LookAtDoorYard = yard,
                DoorToDisableOnChase = yard,
                AlterFollowDragon = WrongWay(LeftEdge, "INT_MILL_WRONG_WAY", "DRAGON_WENT_IN"),
            }
        );
    }

    void Wheel()
    {
        var paddles = Ep7Mill.Wheel().Sized(1 / .6f);
        var wheel = Hang(1600, 410, paddles, "GFX_MILLEXT_WHEEL").Tone(.06f);
        // Both states use the same paddles and differ in motion, and graphs read the state name to
        // know whether the wheel runs. MillStuck strains 5 degrees forward from 3 to 4.2 seconds
        // and falls back by 4.6, with its sound raised at 4. MillSpinFull turns 12 * 30 = 360
        // degrees, so its loop has no jump.
        wheel
            .States(("MillStuck", paddles), ("MillSpinFull", paddles))
            .State(
                "MillStuck",
                new Animation(9) { Loops = true, Cues = [wheel.Cue.Turns(time => 5 * (Easing.Between(time, 3, 4.2f) - Easing.Between(time, 4.3f, 4.6f)))] }
            )
            .Raises("MillStuck", 4, "PLAY_WHEEL_STUCK_SFX")
            .State("MillSpinFull", new Animation(12) { Loops = true, Cues = [wheel.Cue.Turns(time => time * 30)] })
            .UsedFrom(1480, 790)
            .Hotspot("INT_DECO_WATERWHEEL", new ep7_millExt_waterwheel_Component())
            .Refuses(("INV_OIL", "OIL_WITH_WATERWHEEL"));
        At(1740, 776, Ep7Mill.Race().Sized(1.15f)).Flat();
        At(1300, 720, Ep7Mill.Dynamo(screwed: false).Sized(1.2f), "INT_DECO_DINAMO")
            .Flat()
            .UsedFrom(1420, 750)
            .Hotspot()
            .AcceptsItems(
                "CMB_DECO_DINAMO",
                ("INV_LINK", "DINAMO_WRONG_PART"),
                ("INV_BRACE", "DINAMO_WITH_BRACE"),
                ("INV_CHAINFIXED", "CHAIN_WITH_DYNAMO"),
                ("INV_CHAINBROKEN", "CHAIN_WITH_DYNAMO")
            );
        At(1300, 720, Ep7Mill.Dynamo(screwed: true).Sized(1.2f), "INT_DECO_DINAMO2")
            .Flat()
            .UsedFrom(1420, 750)
            .Hidden()
            .Hotspot()
            .Refuses(("INV_GEAR", "WCB_COG_DINAMO2"), ("INV_BATTERY", "BATTERY_WITH_DYNAMO"));
    }

    // three bicycles on one place; the double stands beside it, on the walk map, and mounts
    void Bike()
    {
        At(720, 716, Ep7Mill.Bike(), "INT_BIKE")
            .Hotspot(new ep7_millExt_bike_react_Component { Inv_chainBroken = FullImage(Ep7VillageItems.Chain(whole: false).Sized(4)) });
        // Enabled by ep7_millExt_bike_react as it disables INT_BIKE, when the broken chain is
        // taken.
        At(720, 716, Ep7Mill.Bike(), "INT_BIKE_3").Hidden().Hotspot();
        At(720, 716, Ep7Mill.Bike(humming: true), "INT_BIKE_2").Hidden().TakesTurns().Hotspot();
        At(720, 716, Ep7Mill.Bike(humming: true, charging: true), "GFX_BIKE_CHARGING").Hidden().NotSaved();
        At(720, 717, Ep7Mill.BikeChain(), "GFX_CHAIN").Flat();
        var turning = Ep7Mill.SpinningWheel();
        var wheel = At(720, 718, turning[0], "GFX_BACK_WHEEL").Flat().NotSaved();
        // Fades to nothing at 3.9, just before the 4 seconds end, so the spinning pictures do not
        // remain over the bicycle.
        wheel.State("Spins", 4, [wheel.Cue.Fades(time => time < 3.9f ? 1 : 0).Cycles(14, turning)]);
        // Sends him to 800,740, where the double below stands, so that he mounts from where he
        // stopped.
        Spot("540,560 840,560 840,716 540,716")
            .UsedFrom(800, 740)
            .AcceptsItems("CMB_BIKE", ("INV_CHAINBROKEN", "BIKE_WITH_BROKEN_CHAIN"), ("INV_LINK", "BIKE_WITH_LINK"));
        // Sixteen quarters make four turns of the pedals, with a mounting pose and an idle one at
        // either end.
        Double(
            800,
            740,
            Regulars.Zizuvuraz,
            "GFX_FAKE_ZIZUVURAZ_SPIN_WHEEL",
            Facing.Right,
            new Move("zizuvuraz-spin-wheel", 4.4f, [Pose.Idle, mounting, .. Enumerable.Range(0, 16).Select(Pedalling), mounting, Pose.Idle])
        );
    }

    /// <summary>
    /// The step between standing and riding: Ahead is -110 here and -182 in Pedalling. It serves
    /// for getting on and for getting off.
    /// </summary>
    static readonly Pose mounting = Pose.Idle with { Ahead = -110, Rise = 16, Lean = 12, FarFoot = new(-50, 60), NearHand = new(80, -90) };

    /// <summary>In the saddle, the feet a quarter of a turn further each time.</summary>
    static Pose Pedalling(int quarter)
    {
        // Quarter 0 gives 0,30 and quarter 1 gives 30,0. The far foot takes the opposite signs, so
        // the feet stay half a turn apart: at quarter 0 they are at 46,80 and 46,20.
        var (x, y) = (30 * MathF.Sin(quarter * MathF.PI / 2), 30 * MathF.Cos(quarter * MathF.PI / 2));
        return Pose.Idle with
        {
            Ahead = -182,
            Rise = 34,
            Lean = 18,
            Nod = -8,
            NearFoot = new(46 + x, 50 + y),
            FarFoot = new(46 - x, 50 - y),
            NearHand = new(62, -104),
            FarHand = new(70, -100),
        };
    }
}
