/*
 * Holds one palette of six colours for each late scene. The colours are told apart by their
 * position alone, so their order must be kept; the first four run from dark to light.
 */
namespace Lantern.Art;

/// <summary>The light of the opium dream, and of the day after it.</summary>
public static class Ep5LateMoods
{
    public static readonly Mood Poppy = new(0x09050E, 0x35164A, 0x58A8A4, 0xF4F6D0, 0xC42A30, 0xFFCB6E);
    public static readonly Mood Backstage = new(0x05060D, 0x1C2450, 0x8A92C0, 0xFFF2D6, 0xB82830, 0xFFD27A);
    public static readonly Mood Breakfast = new(0x120B0A, 0x4A2C26, 0xD8A868, 0xFFF6DC, 0xC23A2A, 0xFFD68A);
    public static readonly Mood Forenoon = new(0x0B1018, 0x34506C, 0xA4C6D4, 0xFFFBEA, 0xC23A2A, 0xFFE0A0);
    public static readonly Mood Ebb = new(0x05090D, 0x1B3A48, 0xD09A58, 0xFFF0BE, 0xD23C28, 0xFFD27A);
}
