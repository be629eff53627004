namespace Lantern.Art;

/// <summary>The colours of the way down through the bookstore, and of the theatre's passage.</summary>
public static class Ep3CellarMoods
{
    public static readonly Mood Sap = new(0x040804, 0x143420, 0x8CAC48, 0xF8FAC0, 0xC23A25, 0xFFC860);

    /// <summary>In place of a sky it has the green of new leaves.</summary>
    public static readonly Mood Spring = new(0x060C08, 0x1C4830, 0xB4BC54, 0xFFF6C4, 0xE05A58, 0xFFD27A, 0x6CB044);

    public static readonly Mood Damask = new(0x0C050C, 0x46143C, 0xC8606C, 0xFFE2B8, 0xC42030, 0xFFD27A);
}
