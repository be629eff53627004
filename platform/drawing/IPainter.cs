using SkiaSharp;

namespace Lantern.Platform;

/// <summary>Draws over the room, in pixels of the screen from its upper left. What is drawn later covers what came before.</summary>
public interface IPainter
{
    /// <param name="tint">White leaves the picture as it is; the alpha counts for both.</param>
    /// <param name="part">In pixels of the picture; the whole of it when not given.</param>
    void Draw(SKImage picture, SKRect place, Color tint, SKRect? part = null);

    void Fill(SKRect place, Color colour);

    /// <summary>All that follows is seen inside this place only; none ends that.</summary>
    void Clip(SKRect? place);
}
