namespace Lantern.Art;

/// <summary>The shipwright's work that the manor's rooms have in common.</summary>
public static class Ep6Cabins
{
    public static Cut Door(bool open = false)
    {
        var door = new Cut().Box(-112, 0, 224, 500, 44).Box(-112, 0, 224, 60);
        if (open)
            return door.Flame.Box(-92, 12, 184, 468, 30).Tone(.14f).Shape("-92,12 -54,34 -54,446 -92,466");
        return door.Tone(.54f)
            .Box(-92, 12, 184, 468, 30)
            .Shade.Repeat(9, (slats, i) => slats.Box(-62, 56 + i * 20, 124, 7))
            .Body.Oval(0, 390, 44)
            .Tone(.8f)
            .Oval(0, 390, 34)
            .Flame.Ring(0, 390, 38, 4)
            .Oval(72, 250, 8);
    }

    /// <summary>A rib of the hull, which rises from the floor and bends over to the right.</summary>
    public static Cut Rib(float reach = 260, float h = 760) =>
        new Cut().Taper(64, 44, $"30,0 ~-6,{h * .35f} ~20,{h * .7f} ~{reach * .5f},{h * .92f} {reach},{h}");

    public static Cut Port(float radius) =>
        new Cut().Ring(0, 0, radius, radius * .24f).Put(Carvings.Wreath(12, _ => new Cut().Flame.Oval(0, radius, 2 + radius * .02f)));

    /// <summary>Hangs from its hook.</summary>
    public static Cut Lantern(float drop) =>
        new Cut()
            .Box(-2, -drop, 4, drop)
            .Put(
                new Cut()
                    .Flame.Oval(0, -52, 27, 32)
                    .Body.Shape("-24,-26 -8,0 8,0 24,-26")
                    .Box(-24, -90, 48, 12, 3)
                    .Ring(0, -52, 13, 2.4f, 32)
                    .Box(-28, -54, 56, 3)
                    .Lamp(0, -52, 200, .6f),
                0,
                -drop
            );

    /// <summary>A rope through its block, from the 0,0 up to that place.</summary>
    public static Cut Tackle(float x, float y) => new Cut().Line(4, (0, 0), (x, y)).Oval(x * .3f, y * .3f, 11, 18).Flame.Oval(x * .3f, y * .3f, 3);
}
