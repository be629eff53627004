namespace Lantern.Rooms;

/// <summary>The monsignor's cell, with his shrine at the left: at night, by day and forty years ago.</summary>
public abstract class Ep2Cell : RoomScene
{
    protected const float ShrineX = 200;

    /// <returns>The shrine.</returns>
    protected ObjectBuilder Furnish()
    {
        Mood = Moods.Tallow;
        Backlight(500, 300, 1200);
        Floor(Ground.Slabs);
        Wall(Cover.Plaster);
        Hang(1430, 400, GothicWindow(130, 300));
        return At(ShrineX, 700, Table(200, 150).Put(Candelabra(), 0, 150));
    }
}
