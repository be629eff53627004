namespace Lantern.Platform;

/// <summary>Where in its rectangle a text lies.</summary>
public enum TextAnchor
{
    UpperLeft,
    UpperCentre,
    UpperRight,
    MiddleLeft,
    Middle,
    MiddleRight,
    LowerLeft,
    LowerCentre,
    LowerRight,
}
