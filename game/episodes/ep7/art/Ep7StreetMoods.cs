namespace Lantern.Art;

/// <summary>The light of the village and of the burnt house: slate, with straw or fire behind it.</summary>
public static class Ep7StreetMoods
{
    public static readonly Mood Landing = new(0x080C12, 0x27425E, 0xDDB672, 0xFFF4CC, 0xC23A2C, 0xFFC96B);
    public static readonly Mood Canvas = new(0x0B0A14, 0x38395E, 0xD09A88, 0xFFEED0, 0xC5372E, 0xFFCF78);
    public static readonly Mood Drizzle = new(0x070B10, 0x263C4E, 0x8AA8B2, 0xF2F4E0, 0xD0342A, 0xFFC765);
    public static readonly Mood Flood = new(0x03080A, 0x10363C, 0x62A498, 0xF0F6CC, 0xD0382A, 0xFFBE5C);
    public static readonly Mood Cinders = new(0x0A070B, 0x3C2434, 0xD85E30, 0xFFE09A, 0xC02C20, 0xFFC25E);
    public static readonly Mood Ash = new(0x08080B, 0x33353F, 0xA4A6AA, 0xFFF6DE, 0xC8382A, 0xFFB65A);
    public static readonly Mood Malt = new(0x0B0709, 0x3A2222, 0xC8822E, 0xFFE6A0, 0xBC3226, 0xFFC464);
}
