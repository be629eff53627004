namespace Lantern.Art;

/// <summary>Fog and gold behind the scenes, and the colours in which the three sets are seen from there.</summary>
public static class Ep8BackstageMoods
{
    public static readonly Mood GoldenFog = new(0x07080C, 0x283444, 0xC4AC78, 0xFFF6D8, 0xB82E28, 0xFFC85E);
    public static readonly Mood Dock = new(0x060508, 0x221C26, 0xA8864C, 0xFFEDBA, 0xB82E28, 0xFFC85E, 0x3E78A4);
    public static readonly Mood Gilding = new(0x090506, 0x3C1A1A, 0xD09A3E, 0xFFF2C0, 0xB0222A, 0xFFD270);
    public static readonly Mood Sea = new(0x03070F, 0x12305A, 0x5CA2C8, 0xEAF8FA, 0xB82E28, 0xFFD27A);
    public static readonly Mood Forest = new(0x030806, 0x123826, 0x74A870, 0xF4F4DA, 0xB82E28, 0xFFD27A);
    public static readonly Mood UnderTheLake = new(0x03070A, 0x0C2E3A, 0x5EA49C, 0xFAF2C4, 0xB82E28, 0xFFC85E);
}
