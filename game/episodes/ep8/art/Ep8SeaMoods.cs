namespace Lantern.Art;

/// <summary>The light of Roro's sea. Behind the glass red has turned to green-blue, and flames burn cold.</summary>
public static class Ep8SeaMoods
{
    public static readonly Mood Sea = new(0x03060F, 0x12305E, 0x4F9CC4, 0xEAF8F4, 0xC8322B, 0xFFCB6E, 0xBFE6EE);
    public static readonly Mood Slate = new(0x04070D, 0x1B3450, 0x77A9BC, 0xF4F6E2, 0xC8322B, 0xFFCB6E, 0xD6EEF0);
    public static readonly Mood Yew = new(0x02070C, 0x0C3448, 0x4AA2B0, 0xEEF8E0, 0xC8322B, 0xFFCB6E, 0xBFE6EE);
    public static readonly Mood Understage = new(0x0C0605, 0x54301C, 0xD9A25C, 0xFFF0C8, 0xC8452B, 0xFFEBB0);
    public static readonly Mood Glass = new(0x09040E, 0x3C1E44, 0xBE97A6, 0xFFF6EA, 0x1FB5B0, 0x9DF2F0, 0x9CD4EA);
}
