namespace Lantern.Art;

/// <summary>The light on the way to the asylum, and in its front rooms.</summary>
public static class Ep5HillMoods
{
    public static readonly Mood Daybreak = new(0x070912, 0x26345A, 0xC98A8C, 0xFFEDC8, 0xC5372E, 0xFFD27A);
    public static readonly Mood LemonFog = new(0x0D080C, 0x43242E, 0xB5A66E, 0xFAF6CC, 0xC8322B, 0xFFD27A);
    public static readonly Mood Gaslight = new(0x040908, 0x123834, 0x84B294, 0xF4F8C8, 0xC23A25, 0xF4E48A);
    public static readonly Mood Mahogany = new(0x0A0909, 0x3A2420, 0xC48A3E, 0xFDE8AE, 0xC23028, 0xFFD27A, 0xA8CDB0);
}
