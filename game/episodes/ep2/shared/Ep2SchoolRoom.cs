namespace Lantern.Rooms;

/// <summary>What all places of the old school are written with.</summary>
public abstract class Ep2SchoolRoom : RoomScene
{
    /// <summary>A page of the tale, on the floor of the nightmare.</summary>
    protected void TalePage(int number, float x, float y, GraphComponent graph) => At(x, y, Note().Sized(1.5f)).Flat().Hotspot($"INT_NGT_NOTE_{number}", graph);

    /// <summary>The one lit door of a dreamt room, which leads on.</summary>
    protected void WayOn<TRoom>(float x)
        where TRoom : RoomScene => LitWay<TRoom>(x, Picture.WallFoot + 14, DoorAjar());

    /// <summary>A long room is tipped less, or its ends would leave the picture.</summary>
    protected void LongNightmare()
    {
        Mood = Moods.Fever;
        Tilt(-2);
    }
}
