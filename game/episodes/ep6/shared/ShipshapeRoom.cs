namespace Lantern.Rooms;

/// <summary>What the manor's grounds and passages share.</summary>
public abstract class ShipshapeRoom : RoomScene
{
    /// <summary>A wall of level planks from the top of the picture down to the floor, paler at its foot.</summary>
    protected void Planking(int left, int right, float top, float low)
    {
        var foot = Picture.WallFoot;
        Mass(top, $"{left},0 {right},0 {right},{foot} {left},{foot}", low);
        Paste(left, foot, Ep6Fittings.Seams(right - left, (int)foot / 46 + 1), low);
    }

    /// <summary>Tufts along a line, all blown one way.</summary>
    protected void Marram(float y, float tone, params int[] places)
    {
        foreach (var x in places)
            Paste(x, y, Grasses(240, 46, x, wind: .8f), tone);
    }

    protected void Gulls(float x, float y, float tone)
    {
        foreach (var (dx, dy, wings) in new[] { (0, 0, 1f), (110, 46, -.5f), (170, -40, .6f) })
            Paste(x + dx, y + dy, Ep6Grounds.Gull(wings), tone, .8f - dx / 600f);
    }

    /// <summary>One of the two levers that are down from the start. It is worked from close by; he stands to its right.</summary>
    protected ObjectBuilder Telegraph(float x, float y, string name)
    {
        var floor = Picture.WallFoot + 24;
        Spawn<ep6_switch>(x + 100, floor, Left);
        Paste(x, y, new Cut().Box(-5, y - Picture.WallFoot, 10, Picture.WallFoot - y), .06f);
        var (up, down) = (SmallTelegraph(50), SmallTelegraph(130));
        return Hang(x, y, down, name).States(("SideB", down), ("SideA", up)).UsedFrom(x + 100, floor);
    }

    static Cut SmallTelegraph(float turn) => Ep6Fittings.TelegraphDial().Put(Ep6Fittings.TelegraphHandle(turn)).Sized(.26f);
}
