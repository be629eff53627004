namespace Lantern.Rooms;

/// <summary>The boys' dormitory, remembered, found again and dreamt: a gable within black rafters. Its door is at the left, Varaza's bed the nearest on the right.</summary>
public abstract class Ep2Dormitory : Ep2SchoolRoom
{
    protected const float DoorX = 250;
    protected const float DoorY = 740;
    protected const float BedX = 1440;
    protected const float BedY = 770;
    protected const float WindowX = 1060;
    protected const float WindowY = 280;

    protected void Raise(float far, float near)
    {
        Depth(back: 580, far: .46f, near: .88f, vanishing: WindowX, tone: .2f);
        Backlight(WindowX, WindowY, 1100, .06f);
        Bays("660,580 660,460 1060,90 1460,460 1460,580", 860, 4, far, near, rib: 54);
        Paving(Ground.Boards, "660,580 1460,580 1840,860 2200,1200 -300,1200 -300,740 450,740", far * .8f, .2f);
        Walk = "170,752 760,752 900,610 1200,610 1230,786 1700,786 1700,835 170,835";
    }

    /// <summary>The other boys' beds, with their heads under the eaves.</summary>
    protected void Beds(Func<int, Cut> bed)
    {
        foreach (var (i, place) in Rank("770,596 610,724", 3).Index())
            At(place.X, place.Y, bed(i));
        foreach (var (i, place) in Rank("1350,596 1420,664", 2).Index())
            At(place.X, place.Y, bed(i + 3)).Flip();
    }
}
