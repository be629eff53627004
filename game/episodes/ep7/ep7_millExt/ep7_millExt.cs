namespace Lantern.Rooms;

/// <summary>The manor's mill from outside: water-wheel, dynamo, a bicycle on a stand, a swing and the playroom's door.</summary>
public sealed class ep7_millExt : VillageRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Moods.Moss, 2400);
        Backlight(1300, 380, 2000);
        Meadow();
        var yard = LeftEdge.LeadsTo<ep7_yard>().NotSaved();
        Stand(420, Ep7Village.Swing()).Hotspot("INT_SWING");
        Stand(1350, HouseWall(700));
        var bill = NearView(new Cut().Pale.Box(-260, 0, 520, 620).Put(Ep7Villagers.DragonHead(), -40, 320, 2), "GFX_PLAYROOM_BILL").Hidden();
        ServiceDoor<ep7_playRoom>(
            1250,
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
                swing_audio_source = SoundSource(420, 400, "swing"),
                mill_audio_source = SoundSource(2020, 500, "mill"),
                LookAtDoorYard = yard,
                DoorToDisableOnChase = yard,
                AlterFollowDragon = WrongWay(LeftEdge, "INT_MILL_WRONG_WAY", "DRAGON_WENT_IN"),
            }
        );
    }

    void Wheel()
    {
        var (still, strained) = (Ep7Village.WaterWheel(0), Ep7Village.WaterWheel(3));
        Stand(2020, still, "GFX_MILLEXT_WHEEL")
            .States(("MillStuck", still), ("MillSpinFull", still))
            .Loops("MillStuck", 9, [.. Enumerable.Range(0, 18).Select(frame => frame == 8 ? strained : still)])
            .Raises("MillStuck", 4, "PLAY_WHEEL_STUCK_SFX")
            .Loops("MillSpinFull", .6f, [.. Enumerable.Range(0, 6).Select(frame => Ep7Village.WaterWheel(frame * 5))])
            .Hotspot("INT_DECO_WATERWHEEL", new ep7_millExt_waterwheel_Component());
        At(1640, 700, Ep7Village.Dynamo(screwed: false), "INT_DECO_DINAMO")
            .Hotspot()
            .AcceptsItems("CMB_DECO_DINAMO", ("INV_LINK", "DINAMO_WRONG_PART"), ("INV_GEAR", "DINAMO_WRONG_PART"), ("INV_BRACE", "DINAMO_WITH_BRACE"));
        At(1640, 700, Ep7Village.Dynamo(screwed: true), "INT_DECO_DINAMO2").Hidden().Hotspot();
    }

    // three bicycles on one place; the double stands at its pedals, on the walk map
    void Bike()
    {
        At(820, 700, Ep7Village.Bike(), "INT_BIKE")
            .Hotspot(new ep7_millExt_bike_react_Component { Inv_chainBroken = FullImage(Ep7VillageItems.Chain(whole: false).Sized(4)) });
        At(820, 700, Ep7Village.Bike(), "INT_BIKE_3").Hidden().Hotspot();
        At(820, 700, Ep7Village.Bike(), "INT_BIKE_2").Hidden().TakesTurns().Hotspot();
        At(820, 701, Ep7Village.BikeChain(), "GFX_CHAIN").Flat();
        Spot("660,510 980,510 980,700 660,700")
            .UsedFrom(720, 760)
            .AcceptsItems("CMB_BIKE", ("INV_CHAINBROKEN", "BIKE_WITH_BROKEN_CHAIN"), ("INV_LINK", "BIKE_WITH_LINK"));
        var (down, up) = (Pose.Crouch, Pose.Crouch with { NearHand = new(84, -70) });
        Double(
            720,
            760,
            Regulars.Zizuvuraz,
            "GFX_FAKE_ZIZUVURAZ_SPIN_WHEEL",
            Facing.Right,
            new Move("zizuvuraz-spin-wheel", 3.2f, Pose.Idle, down, up, down, up, down, up, down, Pose.Idle)
        );
    }
}
