namespace Lantern.Rooms;

/// <summary>The corridor of the first floor, as it is and as it is dreamt. Its doors are, in this order: stairs, sisters, bathroom, dormitory.</summary>
public abstract class Ep2UpperCorridor : Ep2SchoolRoom
{
    protected const float StairsX = 260;
    protected const float SistersX = 950;
    protected const float BathroomX = 1450;
    protected const float DormitoryX = 2500;

    protected void Furnish()
    {
        Width = 2900;
        Mood = Moods.Moonlight;
        Backlight(1450, 300, 2000);
        Floor();
        Wall(Cover.Plaster, 150);
        Hang(600, 400, SashWindow());
    }
}
