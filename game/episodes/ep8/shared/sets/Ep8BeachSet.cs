namespace Lantern.Rooms;

/// <summary>Roro's beach, on either side of the mirror: a sea of cut boards, the school on its rock, and the gap to the maze.</summary>
public abstract class Ep8BeachSet : RoomScene
{
    /// <summary>The mirror is on the left, so that behind it he finds it on the right.</summary>
    protected (ObjectBuilder Mirror, ObjectBuilder Maze, ObjectBuilder Waves, ObjectBuilder School) Set(string mirror = "", string maze = "")
    {
        Width = 2800;
        Backlight(1200, 300, 1500, .85f);
        Sea(430, 620);
        Floor(Ground.Plain);
        FloorMaterial = "FS_EARTH";
        Stand(2000, Facade(620, 560));
        return (
            Stand(260, Mirror(620), mirror).UsedFrom(420, 640),
            Stand(800, Bush(460).Put(OpenArch()), maze),
            Hang(1340, 600, Waves(420, 110)),
            Stand(2000, OpenArch())
        );
    }
}
