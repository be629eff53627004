/*
 * Label hands it to LabelLayout, which strokes Bold and skews Italic.
 */
namespace Lantern.Platform;

public enum FontStyle
{
    Normal,
    Bold,
    Italic,
}
