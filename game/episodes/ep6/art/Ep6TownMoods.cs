/*
 * Holds the town's palettes as shared values, each running from near black through two middle
 * tones to a pale light, then a red and an amber.
 */
namespace Lantern.Art;

/// <summary>The light of the town and its cliffs.</summary>
public static class Ep6TownMoods
{
    /// <summary>
    /// Alone here in giving a seventh colour.
    /// </summary>
    public static readonly Mood Sickroom = new(0x090A10, 0x2A3148, 0x8E9BAE, 0xF6F2E2, 0xA82E2C, 0xFFC56A, 0xDCE8EC);
    /// <summary>
    /// Ep6Underground has a Salt and a Soot of its own, with other colours.
    /// </summary>
    public static readonly Mood Salt = new(0x0A0D12, 0x2F4256, 0xA3B2B4, 0xFFF6DE, 0xC2362B, 0xFFC96B);
    public static readonly Mood Ebb = new(0x060C10, 0x17404A, 0x8DB39A, 0xFFF0B8, 0xC23A2C, 0xFFC05E);
    public static readonly Mood Thrift = new(0x0C0A12, 0x3C3654, 0xB89CA4, 0xFFE9CC, 0xC5372E, 0xFFD27A);
    public static readonly Mood Sunset = new(0x0B0510, 0x431F52, 0xEA6240, 0xFFEDA8, 0xC5372E, 0xFFD27A);
    public static readonly Mood Squall = new(0x07090D, 0x252F40, 0x94946A, 0xF8EC9E, 0xC8402B, 0xFFB050);
    public static readonly Mood Soot = new(0x09070C, 0x2E2438, 0xA8664A, 0xFCD9A0, 0xB5302A, 0xFFB060);
}
