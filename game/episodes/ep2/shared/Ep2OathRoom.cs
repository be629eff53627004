namespace Lantern.Rooms;

/// <summary>The room behind the cellar, with the chalk eye on its wall: on the night of the oath, and tonight.</summary>
public abstract class Ep2OathRoom : RoomScene
{
    protected override bool HasInventory => false;

    /// <returns>The eye.</returns>
    protected ObjectBuilder Furnish()
    {
        Mood = Moods.Cellar;
        Backlight(700, 620, 1300);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);

        // people wait unseen beyond both edges of the picture
        Walk = "-300,631 2220,631 2220,835 -300,835";
        return Hang(1100, 260, Ep2School.ChalkEye()).Size(1.5f);
    }
}
