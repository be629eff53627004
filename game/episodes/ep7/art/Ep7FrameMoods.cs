/*
 * Holds the fixed palettes for the scenes on the way to the lake and under it.
 */
namespace Lantern.Art;

/// <summary>The colours of the way to the lake, and of the way under it.</summary>
public static class Ep7FrameMoods
{
    /// <summary>
    /// The six numbers go by position: four from near black to a pale light, then a red and a warm
    /// yellow. A swapped pair would still compile and show only as wrong colours.
    /// </summary>
    public static readonly Mood Flood = new(0x060B0E, 0x124650, 0xD29A52, 0xFFEDBC, 0xC23028, 0xFFCB70);
    public static readonly Mood Slate = new(0x080B10, 0x2B3846, 0x8C9CA6, 0xF4EED6, 0xB8342E, 0xFFC96B);
    public static readonly Mood Downpour = new(0x05080F, 0x1D2C48, 0x6C8CA8, 0xEDE8CC, 0xB8342E, 0xFFC060);
    public static readonly Mood Straw = new(0x080D10, 0x2A4652, 0xC2B27E, 0xFFF4CC, 0xC23A28, 0xFFC060);
    public static readonly Mood Deep = new(0x03090C, 0x0E3844, 0x4E9C98, 0xE4F4D4, 0xB8302A, 0xFFC060);
    public static readonly Mood Gauze = new(0x09090F, 0x33364E, 0xA2A8BC, 0xF8F4EA, 0xC23028, 0xFFC552);
    public static readonly Mood Distemper = new(0x10141C, 0x2C6C84, 0xF0A868, 0xFFF2C4, 0xD24A32, 0xFFDC84);
}
