using System.Numerics;

namespace Lantern;

/// <summary>A finger drawn across the screen turns the page, once.</summary>
public sealed class SingleSwipe : Behaviour
{
    Vector2 gestureStart;
    bool used;
    EpisodesMenu? menu;

    /// <summary>In pixels of the screen.</summary>
    public float slideDistance { get; set; } = 100;

    protected override void Start() => menu = World.Current.Find<EpisodesMenu>();

    protected override void Update()
    {
        var isTouching = World.Current.Devices.Touches.Count > 0;
        var hasStarted = gestureStart != default;
        if (!isTouching)
            gestureStart = default;
        else if (!hasStarted)
            (gestureStart, used) = (World.Current.Devices.Mouse.Position, false);
        else if (!used)
            Follow(gestureStart.X - World.Current.Devices.Mouse.Position.X);
    }

    void Follow(float way)
    {
        if (MathF.Abs(way) <= slideDistance)
            return;
        used = true;
        if (way > 0)
            menu?.btNext_Click();
        else
            menu?.btPrev_Click();
    }
}
