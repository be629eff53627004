using System.Numerics;
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>Chalk that draws by itself. A line is cut into short pictures, which appear one after another under the tip.</summary>
sealed class Chalk(RoomScene room, List<Cue> cues)
{
    public const float WipeSeconds = 2;

    const float Step = 9;
    const int StepsInPiece = 7;

    readonly List<(float At, float X, float Y)> tip = [];
    readonly Random tremor = new(3);

    /// <summary>Where the tip is, once everything has been drawn.</summary>
    public Func<float, Vector2> Way() => Cue.Through([.. tip]);

    /// <summary>Where the sponge is, so long after it has begun.</summary>
    public static float SpongeX(float since) => float.Lerp(470, 1630, Math.Clamp(since / WipeSeconds, 0, 1));

    public static SKPath[] Lines(params IEnumerable<string> outlines) => [.. outlines.Select(line => Outline.Path(Outline.Parse(line), closed: false))];

    /// <summary>A word is one path of many outlines; it is written from left to right.</summary>
    /// <param name="wiped">When the sponge begins. It leaves a trace.</param>
    public void Draw(float from, float to, float wiped, IEnumerable<SKPath> lines, bool red = false)
    {
        var pieces = lines.SelectMany(line => Outline.Sample(line, Step).OrderBy(outline => outline.Min(point => point.X))).SelectMany(Pieces).ToArray();
        foreach (var (i, piece) in pieces.Index())
        {
            var (at, x) = (float.Lerp(from, to, (float)i / pieces.Length), piece[0].X);
            var mark = room.Hang(x, piece[0].Y, Mark(piece, red)).Tone(0);
            mark.Prop!.Edge = 0;
            cues.Add(
                mark.Cue.Fades(time =>
                    time < at ? 0
                    : time > wiped && SpongeX(time - wiped) > x ? Trace(time - wiped)
                    : 1
                )
            );
            tip.Add((at, piece[^1].X, piece[^1].Y));
        }
    }

    static float Trace(float since) => .14f * (1 - Easing.Between(since, 2, 9));

    static IEnumerable<SKPoint[]> Pieces(SKPoint[] line)
    {
        for (var i = 0; i < line.Length - 1; i += StepsInPiece)
            yield return line[i..Math.Min(i + StepsInPiece + 1, line.Length)];
    }

    Cut Mark(SKPoint[] piece, bool red)
    {
        var mark = red ? new Cut().Accent : new Cut().Tone(.95f);
        for (var strand = 0; strand < 3; strand++)
            mark.Line(red ? 5 : 2.4f, [.. piece.Select(point => (point.X - piece[0].X + Shake(), piece[0].Y - point.Y + Shake()))]);
        return mark;

        float Shake() => (tremor.NextSingle() - .5f) * 4.4f;
    }
}
