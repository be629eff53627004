using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>What all places of the old school are written with.</summary>
public abstract class Ep2SchoolRoom : RoomScene
{
    /// <summary>On a wall whose foot is that line of the floor, and as large as people are there.</summary>
    protected ObjectBuilder Fitted(float x, float y, float foot, Cut cut, string name = "") => Hang(x, y, AsAt(foot, cut), name);

    /// <summary>On the floor, and under the feet of whoever walks there.</summary>
    protected ObjectBuilder Laid(float x, float y, Cut cut, string name = "") => Fitted(x, y, y, cut, name);

    /// <summary>A shut door in such a wall.</summary>
    protected ObjectBuilder DoorTo<TRoom>(float x, float foot, Func<bool, Cut> door, SKPoint from, params GraphComponent[] graphs)
        where TRoom : RoomScene => Fitted(x, foot, foot, door(false)).UsedFrom(from.X, from.Y).LeadsTo<TRoom>(AsAt(foot, door(true)), graphs);

    /// <summary>A page of the tale, on the floor of the nightmare.</summary>
    protected void TalePage(int number, float x, float y, GraphComponent graph) =>
        Laid(x, y, Ep2Dream.Page()).UsedFrom(x + 90, y + 4).Hotspot($"INT_NGT_NOTE_{number}", graph);

    /// <summary>The one lit door of a dreamt room, which leads on.</summary>
    protected void WayOn<TRoom>(float x, float foot)
        where TRoom : RoomScene
    {
        Gleam(x, foot - 130, 560, 620, .45f, warm: true);
        Spill(x, foot);
        LitWay<TRoom>(x, foot, Ep2Lobby.GlazedDoor(open: true));
    }

    /// <summary>The door that he came by, with nothing behind it any more.</summary>
    protected void WayBack<TRoom>(float x, float foot)
        where TRoom : RoomScene => LitWay<TRoom>(x, foot, Ep2Dream.DeadDoor());

    /// <summary>Lamplight on the floor before a door.</summary>
    protected void Spill(float x, float foot, float power = .55f)
    {
        var half = 100 * Picture.SizeAt(foot);
        Ray($"{x - half},{foot} {x + half},{foot} {x + half * 3},{foot + 190} {x - half * 1.6f},{foot + 190}", power, 0, warm: true);
    }

    Cut AsAt(float foot, Cut cut) => cut.Sized(Picture.SizeAt(foot) / Picture.SizeAt(Picture.WallFoot));
}
