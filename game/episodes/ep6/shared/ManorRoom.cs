namespace Lantern.Rooms;

/// <summary>What the plans of the manor share.</summary>
public abstract class ManorRoom : RoomScene
{
    protected void Indoors(Mood mood, Cover wall, Ground floor = Ground.Boards)
    {
        Mood = mood;
        Backlight(Picture.Width / 2f, 330, Picture.Width * .7f, .95f);
        Floor(floor);
        Wall(wall, 150);
    }

    protected void Outdoors()
    {
        Mood = Moods.Mist;
        Backlight(Picture.Width / 2f, 300, Picture.Width * .8f);
        Sea(480, 620);
        Meadow();
    }

    /// <summary>A place to touch, by its foot and its size: for hot spots that take turns over one drawing.</summary>
    protected ObjectBuilder Over(int x, int foot, int width, int height) =>
        Spot($"{x - width / 2},{foot - height} {x + width / 2},{foot - height} {x + width / 2},{foot} {x - width / 2},{foot}");

    /// <summary>One of the four levers, which are worked from close by.</summary>
    protected ObjectBuilder Lever(int x, string name)
    {
        Spawn<ep6_switch>(x + 110, 680, Left);
        return Hang(x, 470, Ep6Manor.Lever(40).Sized(.45f), name);
    }
}
