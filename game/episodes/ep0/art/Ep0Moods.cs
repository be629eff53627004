namespace Lantern.Art;

/// <summary>The light of the prelude.</summary>
public static class Ep0Moods
{
    public static readonly Mood Firelight = new(0x08050C, 0x3C1424, 0xD2521E, 0xFFD27E, 0xC42A22, 0xFFB040);
}
