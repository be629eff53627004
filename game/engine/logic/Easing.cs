namespace Lantern;

public static class Easing
{
    /// <summary>Smoothstep: 0 until one time, 1 from the other on, with a soft start and end.</summary>
    public static float Between(float time, float from, float to)
    {
        var part = Math.Clamp((time - from) / (to - from), 0, 1);
        return part * part * (3 - 2 * part);
    }
}
