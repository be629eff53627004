namespace Lantern.Rooms;

/// <summary>
/// The corridor under the roof, as it is and as it is dreamt: a wedge of whitewash that grows towards its far end.
/// Its doors are, in this order: stairs, sisters, bathroom, dormitory.
/// </summary>
public abstract class Ep2UpperCorridor : Ep2SchoolRoom
{
    protected const float Foot = 700;
    protected const float StairsX = 200;
    protected const float SistersX = 720;
    protected const float BathroomX = 1160;
    protected const float PegsX = 1660;
    protected const float DormitoryX = 2360;

    protected void Furnish(float whitewash)
    {
        Width = 2800;
        Depth(back: Foot, far: .72f, near: .84f, tone: .12f);
        Backlight(1500, 100, 2000, .06f);
        Mass(whitewash - .4f, "-200,330 3000,-40 3000,700 -200,700", low: whitewash, Cover.Plaster);
        Mass(.22f, "-200,610 3000,610 3000,700 -200,700", low: .3f, Cover.Planks);
        Paving(Ground.Boards, "-200,700 3000,700 3000,1200 -200,1200", .44f, .22f, turn: 90);
        Mass(.03f, "-200,-200 3000,-200 3000,-40 -200,330");
        Moonbeam(370, 220, 170, .5f);
        Moonbeam(830, 170, 130, .4f);
        Moonbeam(1640, 110, 150, .72f);
        Gleam(PegsX - 60, 500, 800, 600, .5f);
        Gleam(DormitoryX, 480, 1100, 1000, .6f);
        foreach (var x in new[] { 20, 1310, 2010, 2760 })
            Paste(x, Foot + 6, Ep2Attic.Truss(380 + x * .115f), .03f);
        Walk = "100,714 2700,714 2700,835 100,835";
    }

    /// <summary>A skylight, and its light slanting down the wall and over the floor.</summary>
    void Moonbeam(float x, float y, float width, float power)
    {
        var (left, right) = (x + 70, x + 130 + width);
        Ray($"{x - 90},{y} {x + 90},{y} {right},{Foot} {right + 110},820 {left + 50},820 {left},{Foot}", power, .8f);
        Paste(x, y, Ep2Attic.Skylight(), .03f);
    }
}
