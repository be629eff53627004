namespace Lantern.Rooms;

/// <summary>A landing on the stairs to the gods.</summary>
public sealed class ep8_templeStairs : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(1500, 200, 1100, .7f);
        Floor(Ground.Slabs);
        LeftEdge.LeadsTo<ep8_temple>();
        Hang(700, 420, Note().Sized(2)).Hotspot("INT_STAIRS_NOTICE");
        Stand(1400, Stairs()).LeadsTo<ep8_templeTop>().StandsOpen();
        Runs(new ep8_templeStairs_Component { SpawnPoints = Spawns });
    }
}
