namespace Lantern.Rooms;

/// <summary>The corridor to the monsignor's cell, now and forty years ago: from the hall at the left, past three windows.</summary>
public abstract class Ep2CellCorridor : RoomScene
{
    protected const float HallDoorX = 220;
    protected const float CellDoorX = 2550;
    protected const float Sill = 420;

    protected static readonly float[] Windows = [800, 1300, 1800];

    /// <returns>The windows.</returns>
    protected ObjectBuilder[] Furnish()
    {
        Width = 2900;
        Mood = Moods.Moonlight;
        Backlight(1300, 300, 2000);
        Floor(Ground.Slabs);
        Wall(Cover.Plaster, 150);
        return [.. Windows.Select(x => Hang(x, Sill, GothicWindow(170, 340)))];
    }
}
