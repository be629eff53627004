namespace Lantern.Rooms;

/// <summary>The boys' dormitory: remembered, found again and dreamt. Its door is at the left, Varaza's bed the last on the right.</summary>
public abstract class Ep2Dormitory : Ep2SchoolRoom
{
    protected const float DoorX = 180;
    protected const float BedX = 1560;
    protected const float BedY = 680;

    /// <returns>Varaza's bed, the only one that is made.</returns>
    protected ObjectBuilder Furnish()
    {
        Mood = Moods.Moonlight;
        Backlight(1300, 300, 1300);
        Floor();
        Wall(Cover.Plaster, 150);
        Hang(1300, 400, SashWindow());
        Stand(560, IronBed(made: false, 400));
        Stand(1000, IronBed(made: false, 400));
        return At(BedX, BedY, IronBed());
    }
}
