namespace Lantern.Art;

/// <summary>The set of the house is lit by one amber lamp; only its darkness changes from room to room.</summary>
public static class Ep8HouseMoods
{
    public static readonly Mood Amber = new(0x070404, 0x381A10, 0xD4842A, 0xFFE8A8, 0xB82E24, 0xFFD27A, 0x8FB0BC);
    public static readonly Mood Soot = new(0x050508, 0x1F1E2C, 0xC88C3E, 0xFFEAB4, 0xB82E24, 0xFFCB6E, 0xA9C4CE);
    public static readonly Mood Rust = new(0x080305, 0x3A1218, 0xD2702C, 0xFFDE9C, 0xC03026, 0xFFD27A, 0x9FB8C4);
}
