namespace Lantern.Art;

/// <summary>The lights of Rirevezer's house, and of the inspector's lodgings.</summary>
public static class Ep4IndoorMoods
{
    public static readonly Mood Brass = new(0x07090B, 0x1C2F36, 0xC4963E, 0xFFEDB0, 0xCC3524, 0xFFD070, 0xA8CCD0);
    public static readonly Mood Patina = new(0x050A0B, 0x14343A, 0x6FA59C, 0xE8F3D8, 0xCC3524, 0xFFD070);
    public static readonly Mood Copper = new(0x0C0708, 0x35202A, 0xC4693A, 0xFFDCA0, 0xB01C3C, 0xFFC468, 0x9DB8C8);
    public static readonly Mood DustSheet = new(0x08080F, 0x252942, 0x8A8FAE, 0xEEEBE4, 0xC8322B, 0xFFCB78, 0xB4CCE0);
    public static readonly Mood Ledger = new(0x060A08, 0x1A3026, 0x8FA06A, 0xF6F0C4, 0xC23A25, 0xFFCC6E, 0xE4ECC0);
    public static readonly Mood Opal = new(0x09070F, 0x2C2444, 0x7F9CB4, 0xF0F4E2, 0xD0382A, 0xFFC872);
    public static readonly Mood Rust = new(0x0C0609, 0x3A1A22, 0xB8764E, 0xFCE4BC, 0xB42A26, 0xFFD27A);
}
