namespace Lantern;

/// <summary>How far the middle of the view may go in a room.</summary>
readonly record struct ViewLimits(float boundLeft, float boundRight, float boundUp, float boundDown)
{
    /// <summary>None where nothing bounds it.</summary>
    /// <param name="below">What may be seen below the room, as something covers it.</param>
    public static ViewLimits? Of(Bounds? room, Camera camera, float below)
    {
        if (room is not { } bounds)
            return null;
        var camOrthoHeight = camera.HalfHeight;
        var camOrthoWidth = camOrthoHeight * camera.Aspect;
        return new(bounds.Min.X + camOrthoWidth, bounds.Max.X - camOrthoWidth, bounds.Max.Y - camOrthoHeight, bounds.Min.Y + camOrthoHeight - below);
    }
}
