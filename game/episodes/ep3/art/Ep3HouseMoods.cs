namespace Lantern.Art;

/// <summary>The colours of the house beyond the fog.</summary>
public static class Ep3HouseMoods
{
    public static readonly Mood Peacock = new(0x050B0E, 0x0F3C48, 0x58B0A4, 0xF8F0C4, 0xD0382C, 0xFFC765, 0xDCE6EC);
    public static readonly Mood Brass = new(0x0D0610, 0x48183C, 0xD08A4C, 0xFFEDB4, 0xC82C34, 0xFFD27A, 0x9CB8DC);
    public static readonly Mood Lavender = new(0x0C0812, 0x382850, 0xC4849A, 0xFFE4C4, 0xD02C30, 0xFFB868);
    public static readonly Mood Soap = new(0x070C10, 0x1C3C50, 0x84BCC4, 0xF4FAEC, 0xC8323C, 0xFFD27A);
    public static readonly Mood Mothball = new(0x08080F, 0x262C48, 0x8C94B0, 0xFAF2D8, 0xC5372E, 0xFFC765);
    public static readonly Mood Varnish = new(0x0E0606, 0x4A1A12, 0xD0802C, 0xFFECB0, 0xC4202C, 0xFFD27A, 0xC4E0E8);
    public static readonly Mood Heather = new(0x080614, 0x2E2258, 0xA878B0, 0xFFE6D0, 0xC5372E, 0xFFB84A);

    /// <summary>In place of a sky it has the green of new leaves.</summary>
    public static readonly Mood Marble = new(0x07090B, 0x28323A, 0x9CA8A0, 0xF8F6E0, 0xC5372E, 0xFFC765, 0x62B044);
}
