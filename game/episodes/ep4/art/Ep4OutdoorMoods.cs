namespace Lantern.Art;

/// <summary>The light on the way to the house and round it, from sunset to whatever comes after the night.</summary>
public static class Ep4OutdoorMoods
{
    public static readonly Mood Rust = new(0x0D0608, 0x481A1C, 0xCC5E28, 0xFFDF9A, 0xC81E22, 0xFFD27A);
    public static readonly Mood RustUnlit = new(0x05060A, 0x1A2234, 0x76849C, 0xF4EAD0, 0x7A2A20, 0xFFD27A);
    public static readonly Mood LastLight = new(0x070A0E, 0x173C48, 0xA8B088, 0xFFE6A6, 0xB8482A, 0xFFCB6E);
    public static readonly Mood BlackGlass = new(0x030809, 0x0C3238, 0x58A092, 0xEAF6D4, 0xC23A25, 0xFFC56A);
    public static readonly Mood Starlight = new(0x05060F, 0x1A2656, 0x7494C0, 0xF0F2E4, 0xBC4E28, 0xFFC96B);
    public static readonly Mood Gauze = new(0x14101A, 0x564C62, 0xCCC0C4, 0xFFF8EA, 0xC8322B, 0xFFC96B);
}
