/*
 * Keeps five fixed palettes of six colours for the city's scenes. The arguments go by position,
 * and in these palettes the first is the darkest and the fourth the palest.
 */
namespace Lantern.Art;

/// <summary>The light of the city, above ground and below.</summary>
public static class Ep5CityMoods
{
    public static readonly Mood Soot = new(0x0A0B0F, 0x2E3A48, 0x9FAAA6, 0xFBF0D0, 0xC23A2A, 0xFFC765);
    public static readonly Mood Brick = new(0x0D080A, 0x44201F, 0xB4603F, 0xF8CF98, 0xC23A2A, 0xFFC765);
    public static readonly Mood Vespers = new(0x070910, 0x222C52, 0x7F98BC, 0xF8F2DC, 0xC5372E, 0xFFC765);
    public static readonly Mood Copper = new(0x05090B, 0x14323A, 0xC8763C, 0xFFE6AE, 0xC23028, 0xFFC56A);
    public static readonly Mood Poppy = new(0x0B0509, 0x3E0F22, 0xC8482E, 0xFFDC9A, 0xE0402A, 0xFFD68A);
}
