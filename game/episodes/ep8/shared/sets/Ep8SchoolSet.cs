namespace Lantern.Rooms;

/// <summary>The schoolroom, on either side of the mirror.</summary>
public abstract class Ep8SchoolSet : RoomScene
{
    /// <summary>The mirror is on the right, so that behind it he finds it on the left.</summary>
    protected (ObjectBuilder Front, ObjectBuilder Yard, ObjectBuilder Board, ObjectBuilder Mirror) Set(string mirror)
    {
        Backlight(1100, 340, 1100, .8f);
        Floor();
        Wall(Cover.Panels, 150);
        Stand(1340, SchoolDesk());
        return (
            Stand(170, Archway()),
            Stand(470, OpenArch()),
            Hang(840, 440, new Cut().Deep.Box(-200, 0, 400, 240).Put(Lettering("And then", 60), 0, 100)),
            Stand(1760, Mirror(620), mirror).UsedFrom(1610, 640).Hidden()
        );
    }
}
