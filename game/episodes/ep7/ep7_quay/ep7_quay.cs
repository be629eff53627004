namespace Lantern.Rooms;

/// <summary>The village landing on the lake, between the school street and the well street.</summary>
public sealed class ep7_quay : VillageRoom
{
    protected override void Build()
    {
        (Mood, Width) = (Moods.Mist, 2600);
        Backlight(1300, 380, 2200);
        Sea(480, 660);
        Floor(Ground.Cobbles);
        Spawn<ep7_map>(1500, 760);
        LeftEdge.LeadsTo<ep7_schoolSt>();
        RightEdge.LeadsTo<ep7_wellSt>();
        Hang(1150, 630, Boat(), "GFX_BOAT_ANIMATION");
        Bystander(1100, 690, Ep7Cast.Boatman).Talks("ACT_BOATMAN", "ep7_boatman_again");
        Stand(2050, Derrick()).Hotspot("INT_DERRICK");
        Group(
            "QUAY_CHARACTERS",
            At(1850, 690, Ep7Villagers.Flyman.Draw(Pose.Reach), "INT_FLYMAN").Hotspot(),
            At(750, 690, Ep7Villagers.Dresser.Draw(Pose.Idle), "INT_DRESSER").Hotspot()
        );

        // the bottle floats beyond his arm; the double stands where he uses it from
        var bottle = Hang(1420, 610, Items.Bottle().Tipped(30), "INT_BOTTLE_QUAY")
            .UsedFrom(1300, 700)
            .Hotspot(new ep7_quay_bottle_react_Component { DoLookAt = true, SENTENCE = "BOTTLE_OUT_OF_REACH" });
        Group("BOTTLE_QUAY", bottle, bottle.AcceptsItems("CMB_BOTTLE_QUAY", ("INV_BRACE", "BOTTLE_WITH_BRACE"), ("INV_CHAINBROKEN", "BOTTLE_WITH_CHAIN")))
            .Hidden();
        var fishing = Pose.Pick with { Holds = new(Ep7VillageItems.Hook) };
        Double(1300, 700, Regulars.Zizuvuraz, "GFX_FAKE_ZIZUVURAZ_BOTTLE", Facing.Right, new Move("Catch_bottle", 2, Pose.Idle, fishing, fishing, Pose.Idle));

        // the messenger comes from the edge by which the player came, and stops an arm's length from him
        Point(1560, 770, "arrival_cutscene_waypoint");
        Runs(
            new ep7_room_quay_Component
            {
                Arrival = Spawn<ep7_arrival>(1300, 720, Left),
                SpawnPoints = Spawns,
                ep7_school = Spawn<ep7_map>(200, 760),
                ep7_wellSt = Spawn<ep7_map>(2400, 760, Left),
                MessengerSP_SchoolSt = Point(1000, 790),
                MessengerSP_wellSt = Point(1650, 790),
                MESSENGER_WAYPOINT_SCHOOL_ST = Point(380, 760),
                MESSENGER_WAYPOINT_WELL_ST = Point(2220, 760),
                BOAT_AUDIO_SOURCE = SoundSource(1150, 630, "audio"),
            }
        );
    }
}
