namespace Lantern.Rooms;

/// <summary>The attic: the wireless on a crate, a lever, and a round window over yard and garden.</summary>
public sealed class ep6_attic : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Rafters, Cover.Planks);
        ServiceDoor<ep6_upCorridor>(1650);
        Hang(1250, 380, RoundWindow(150)).Hotspot("INT_ATTIC_WINDOW", new ep6_attic_door_window_inspect_Component());
        Spawn<ep6_window>(1250, 680);
        Lever(950, "INT_ATTIC_LEVER").Hotspot(new ep6_attic_switch_Component());

        // he works the wireless from the right, Rizadavu from the left
        Stand(560, Crate(200));
        Spawn<ep6_radio>(700, 670, Left);
        var radio = Hang(560, 500, Radios.RadioCabinet().Sized(.25f)).AudibleWithin().UsedFrom(700, 670);
        radio.Hotspot("INT_RADIO", new ep6_attic_radio_inspect_Component());
        radio.AcceptsItems("CMB_RADIO", ("INV_COMPASS", "RADIO_COMPASS"));
        var cable = Stand(200, Coil(), "INT_CABLE");
        Group("CABLE", cable.Hotspot(new ep6_attic_cable_inspect_Component { Look_At = cable })).Hidden();
        var figure = Bystander(400, 670, Regulars.Rizadavu, name: "GFX_RIZADAVU_ATTIC")
            .Does(new Move("dial touch", .5f, Pose.Idle, Pose.Reach), new Move("dial touch pong", .5f, Pose.Reach, Pose.Idle), new Move("idle", .3f, Pose.Idle))
            .Speaks();
        Group("RIZADAVU_ATTIC", figure).Hidden();
        Runs(new ep6_room_attic_Component { SpawnPoints = Spawns, AudioSource = radio });
    }
}
