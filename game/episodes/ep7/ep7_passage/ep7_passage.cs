namespace Lantern.Rooms;

/// <summary>A tunnel that slopes down under the lake.</summary>
public sealed class ep7_passage : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(1500, 450, 1000, .6f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        Stand(200, OpenArch()).LeadsTo<ep7_ruinedChapel>(null, new ep7_passage_blocked_door_Component()).StandsOpen();
        Hang(760, 430, Carvings.Arrow()).Flip().Hotspot("INT_PASSAGE_CHALK");
        Stand(1200, CoatStand()).Hotspot("INT_PASSAGE_COATS");
        Stand(1700, OpenArch()).LeadsTo<ep7_holeBottom>().StandsOpen();
        Runs(new ep7_room_passage_Component { SpawnPoints = Spawns });
    }
}
