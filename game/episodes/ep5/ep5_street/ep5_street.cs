namespace Lantern.Rooms;

/// <summary>The street with the house that has no doors, and the chapel that leans on it.</summary>
public sealed class ep5_street : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1300, 380, 1000, .8f);
        Floor();
        Wall(Cover.Stone);
        FloorMaterial = "Stone";
        LeftEdge.Exits<ep5_map>();
        Stand(420, StreetLamp()).Hotspot("INT_STREET_LAMP");
        Stand(860, Brickwork()).Hotspot("INT_DOORLESS_HOUSE");
        Stand(1480, OpenArch()).LeadsTo<ep5_chapel>().StandsOpen();
        Runs(new ep5_room_street_Component { Spawn_Points = Spawns });
    }
}
