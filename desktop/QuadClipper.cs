using System.Numerics;
using Lantern.Platform;
using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>A corner of a piece of a picture: where it lies on the screen, and where in the picture.</summary>
readonly record struct Corner(Vector2 To, Vector2 From);

/// <summary>Clips quads on the CPU, so that a software renderer fills no pixel in vain.</summary>
static class QuadClipper
{
    /// <summary>A quad that is cut along eight lines has no more.</summary>
    public const int MostCorners = 12;

    /// <summary>What is left of a quad within a part of its picture and a place of the screen.</summary>
    /// <returns>How many corners that has.</returns>
    public static int Cut(in Quad from, in Quad to, SKRectI part, SKRectI place, Span<Corner> corners)
    {
        (corners[0], corners[1], corners[2], corners[3]) = (new(to.A, from.A), new(to.B, from.B), new(to.C, from.C), new(to.D, from.D));
        return Trim(corners, Trim(corners, 4, part, onScreen: false), place, onScreen: true);
    }

    static int Trim(Span<Corner> corners, int count, SKRectI box, bool onScreen)
    {
        count = Trim(corners, count, Vector2.UnitX, box.Left, onScreen);
        count = Trim(corners, count, -Vector2.UnitX, -box.Right, onScreen);
        count = Trim(corners, count, Vector2.UnitY, box.Top, onScreen);
        return Trim(corners, count, -Vector2.UnitY, -box.Bottom, onScreen);
    }

    /// <summary>Keeps what lies at least so far in a direction.</summary>
    static int Trim(Span<Corner> corners, int count, Vector2 inwards, float least, bool onScreen)
    {
        Span<Corner> kept = stackalloc Corner[MostCorners];
        var left = 0;
        for (var i = 0; i < count && left + 2 <= MostCorners; i++)
        {
            var (one, next) = (corners[i], corners[(i + 1) % count]);
            var (here, there) = (Depth(one), Depth(next));
            if (here >= 0)
                kept[left++] = one;
            if (here * there < 0)
                kept[left++] = Between(one, next, here / (here - there));
        }
        kept[..left].CopyTo(corners);
        return left;

        float Depth(Corner corner) => Vector2.Dot(onScreen ? corner.To : corner.From, inwards) - least;
    }

    static Corner Between(Corner one, Corner other, float part) => new(one.To + (other.To - one.To) * part, one.From + (other.From - one.From) * part);
}
