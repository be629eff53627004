namespace Lantern.Rooms;

/// <summary>The yard behind the school, on either side of the mirror: one must be known by the other at a glance.</summary>
public abstract class Ep8YardSet : RoomScene
{
    /// <summary>Where the hole is, and in the mirror the coffin.</summary>
    protected const float Plot = 1150;

    protected (ObjectBuilder Door, ObjectBuilder Statue, ObjectBuilder Gate) Set()
    {
        Backlight(1100, 300, 1200, .85f);
        Meadow();
        Stand(200, HouseWall());
        Stand(1300, GardenWall(1300, 260));
        return (Stand(220, PlankDoor()), Stand(620, Pedestal(140, 120).Put(Mourner(), 0, 120, .6f)), Stand(1740, GatePosts()));
    }

    protected ObjectBuilder StatueCloseUp(string name) => Card(name, new Cut().Tone(.2f).Box(-620, -300, 1240, 640)).NotSaved().Hidden();
}
