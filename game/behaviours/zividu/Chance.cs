using System.Numerics;

namespace Lantern;

static class Chance
{
    /// <summary>Any point of a circle one unit round, all of them as likely.</summary>
    public static Vector2 InsideCircle(this Random random)
    {
        var (angle, distance) = (random.NextSingle() * MathF.Tau, MathF.Sqrt(random.NextSingle()));
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * distance;
    }
}
