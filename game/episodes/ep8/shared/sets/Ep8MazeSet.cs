namespace Lantern.Rooms;

/// <summary>The heart of the hedge maze, on either side of the mirror.</summary>
public abstract class Ep8MazeSet : RoomScene
{
    protected const int Length = 2400;
    protected const float PianoPlace = 1850;

    /// <summary>The one way out is on the left, where he turns when he hears the waltz.</summary>
    protected (ObjectBuilder Way, ObjectBuilder Hedge) Set()
    {
        Width = Length;
        Backlight(1700, 300, 1300, .8f);
        Meadow();
        foreach (var x in (float[])[300, 1500, 2100])
            Stand(x, Bush(760, (int)x));
        return (Stand(220, OpenArch()), Stand(800, Bush(520)));
    }
}
