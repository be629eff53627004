namespace Lantern;

/// <summary>How far a finger may stray, in pixels of the screen it is on: half an inch on every screen.</summary>
static class TouchTolerance
{
    /// <summary>Of screens that don't know how fine they are.</summary>
    const float UsualDpi = 237;

    public static float Of(int pixels, int dotsPerInch) => (Screen.Dpi > 0 ? Screen.Dpi : UsualDpi) * pixels / dotsPerInch;
}
