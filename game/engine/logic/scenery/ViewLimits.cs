namespace Lantern;

/// <summary>How far the middle of the view may go in a room.</summary>
readonly record struct ViewLimits(float Left, float Right, float Up, float Down)
{
    /// <summary>None where nothing bounds it.</summary>
    /// <param name="below">What may be seen below the room, as something covers it.</param>
    public static ViewLimits? Of(Bounds? room, Camera camera, float below)
    {
        if (room is not { } bounds)
            return null;
        var height = camera.HalfHeight;
        var width = height * camera.Aspect;
        return new(bounds.Min.X + width, bounds.Max.X - width, bounds.Max.Y - height, bounds.Min.Y + height - below);
    }
}
