namespace Lantern.Art;

/// <summary>What lies under the ground.</summary>
public static class Caverns
{
    /// <summary>Somebody left it burning.</summary>
    public static Cut LanternPost() =>
        new Cut()
            .Shape("-30,0 30,0 8,26 6,330 -6,330 -8,26")
            .Taper(8, 4, "0,326 ~-20,364 ~-62,366 -72,340")
            .Put(Items.Lantern(), -72, 250, .85f)
            .Lamp(-72, 290, 420);
}
