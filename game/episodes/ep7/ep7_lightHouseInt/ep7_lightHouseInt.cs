namespace Lantern.Rooms;

/// <summary>The keeper's round room, with his stove, his table and the door to the lamp.</summary>
public sealed class ep7_lightHouseInt : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(900, 400, 900, .7f);
        Floor();
        Wall(Cover.Stone);
        Stand(200, PlankDoor(open: true)).LeadsTo<ep7_lightHouseExt>().StandsOpen();
        ServiceDoor<ep7_lightRoom>(
            1700,
            new ep7_lightroom_door_Component
            {
                THIS_SIDE = "DOOR_LIGHTHOUSEINT_LIGHTROOM",
                OTHER_SIDE = "DOOR_LIGHTROOM_LIGHTHOUSEINT",
                OPEN_SFX = "FX_DOOR_OPEN",
            }
        );
        Stand(560, Stove()).Hotspot("INT_KEEPER_STOVE");
        Stand(1200, Table(260, 130));
        Hang(1200, 530, Items.Ribbon().Sized(.7f), "GFX_KEEPER_RIBBON").PickUp("INV_RIBBON", "KEEPER_RIBBON_TAKEN");
        Stand(1450, Pot()).Hotspot("INT_KEEPER_DRIP");
        Point(1450, 300).State("Idle", new Animation(6) { Loops = true }).Raises("Idle", 3, "SFX_OIL_DROP");

        At(850, 676, Chair()).Flat();
        Point(860, 680, "KEEPER");
        Bystander(860, 680, Ep7HillsCast.Keeper, Facing.Right, Pose.Seated, "GFX_KEEPER")
            .Does(
                new Move("Opening-and-sitting", 3, Pose.Seated, Pose.Idle, Pose.Reach, Pose.Idle, Pose.Seated),
                new Move("Sit", .3f, Pose.Seated) { Then = "Idle" }
            )
            .Talks("ACT_KEEPER", "ep7_keeper")
            .AcceptsItems(
                "CMB_KEEPER",
                ("INV_BATTERY", "WRONG_BATTERY_KEEPER"),
                ("INV_GEAR", "WRONG_PART_KEEPER"),
                ("INV_OIL", "WRONG_PART_KEEPER"),
                ("INV_COIN", "WRONG_COIN_KEEPER")
            );

        // The double's walk ends where he then stands.
        var walkIn = Ep7HillsCast.Steps("Fake-zizuvuraz-enter", (-240, 0), (0, 0));
        Runs(
            new ep7_room_lightHouseInt_Component
            {
                SpawnPoints = Spawns,
                fake_zizuvuraz = Double(420, 700, SecondSeasonCast.zizuvuraz, "GFX_FAKE_ENTERING", Facing.Right, walkIn),
                Spawnt_Point_After = Point(420, 700),
                Delay_after_cts_start = 1,
                Delay_after_sit = .5f,
            }
        );
    }
}
