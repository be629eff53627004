using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Pictures of texts and controls, each made when it is first seen. What nobody has seen for a while is let go.</summary>
sealed class Gallery
{
    /// <summary>In pictures of the screen.</summary>
    const int Memory = 600,
        Pause = 60;

    readonly Dictionary<Wanted, Kept> pictures = [];
    int now;

    public SKImage Find(in Wanted wanted)
    {
        if (!pictures.TryGetValue(wanted, out var kept))
            pictures[wanted] = kept = new(wanted.Of.Make(wanted));
        kept.Seen = now;
        return kept.Picture;
    }

    public void Turn()
    {
        if (++now % Pause != 0)
            return;
        foreach (var (wanted, kept) in pictures)
        {
            if (kept.Seen >= now - Memory)
                continue;
            pictures.Remove(wanted);
            kept.Picture.Dispose();
        }
    }

    sealed class Kept(SKImage picture)
    {
        public SKImage Picture => picture;
        public int Seen { get; set; }
    }
}

/// <summary>Can be made into a picture.</summary>
interface IPictured
{
    SKImage Make(in Wanted wanted);
}

/// <param name="Size">In pixels of a picture 1080 high.</param>
/// <param name="Scale">Pixels of the screen in one of those.</param>
/// <param name="Way">Whether it is mirrored, or on which side the lines of a text begin.</param>
readonly record struct Wanted(IPictured Of, SKSize Size, float Scale, int Way, FontStyle Style = default);
