namespace Lantern.Rooms;

/// <summary>A tiled room off the maze's bridge, with the piano that has just stopped.</summary>
public sealed class ep6_piano : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Backlight(1100, 380, 900);
        Floor(Ground.Slabs);
        Wall(Cover.Tiles);
        FloorMaterial = "FS_TILE";
        Stand(300, OpenArch(), "DOOR_PIANO_MAZE").LeadsTo<ep6_maze>().StandsOpen();
        Stand(1200, Piano()).Hotspot("INT_MAZE_PIANO");
        At(900, 700, Stool()).Hotspot("INT_PIANO_STOOL");
        Runs(new ep6_room_piano_Component { SpawnPoints = Spawns });
    }
}
