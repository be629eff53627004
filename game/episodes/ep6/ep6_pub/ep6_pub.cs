namespace Lantern.Rooms;

/// <summary>The pub, entered from the quay and left by either door; the bosun sits out his watch at a table.</summary>
public sealed class ep6_pub : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(960, 360, 1100);
        Floor();
        Wall(Cover.Planks);
        ServiceDoor<ep6_port>(220);
        ServiceDoor<ep6_square>(1720);
        Hang(520, 380, Dartboard()).Hotspot("INT_PUB_DARTBOARD");
        Stand(1330, Counter(420)).Hotspot("INT_PUB_GLASSES");
        Bystander(1060, 660, Ep6Cast.Waitress, Facing.Left).Talks("ACT_WAITRESS", "ep6_waitress", new ep6_pub_actor_waitress_Component());
        AddDrunk();
        Runs(new ep6_room_pub_Component { SpawnPoints = Spawns });
    }

    // He walks straight ahead, some 500 pixels, to the door to the port.
    void AddDrunk()
    {
        At(745, 689, Stool()).Flat();
        var drunk = Bystander(730, 690, Ep6Cast.Drunk, Facing.Left, Pose.Seated, "GFX_DRUNK").Flat().AudibleWithin().UsedFrom(520, 730);
        var muttering = new ep6_pub_actor_drunk_Component
        {
            DRUNK_PHRASES = ["DRUNK_PHRASE_1", "DRUNK_PHRASE_2", "DRUNK_PHRASE_3", "DRUNK_PHRASE_4"],
            DRUNK_FT = Text(730, 330, 36, autohide: true),
            Drunk = drunk,
        };
        var talk = drunk.Talks("ACT_DRUNK", "ep6_drunk", muttering);
        Group("DRUNK", drunk, talk, drunk.AcceptsItems("CMB_DRUNK", ("INV_COMPASS", "DRUNK_COMPASS"), ("INV_FLOWERS", "DRUNK_FLOWERS")));
    }
}
