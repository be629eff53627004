using Lantern.Art;

namespace Lantern;

/// <summary>An item on its paper tag.</summary>
sealed class TagImage : Image
{
    protected override Painting PaintingOf(Cut cut) => new((canvas, size) => Tag.Draw(canvas, cut, 0, 0, size.Width), Margin: 8);
}
