namespace Lantern.Art;

/// <summary>Things of the house beyond the fog.</summary>
public static class Ep3House
{
    /// <summary>A door of the house with a bare iron stump where its knob was.</summary>
    public static Cut KnoblessDoor() => DoorsAndWindows.PanelDoor().Pale.Oval(-66, 225, 20).Oval(66, 225, 20).Body.Box(-73, 218, 14, 14).Box(59, 218, 14, 14);

    public static Cut OpenWardrobe() => Furniture.Wardrobe().Deep.Box(-96, 34, 192, 360).Lift.Line(5, "-96,370 96,370").Line(4, "-44,330 0,360 44,330 -44,330");

    /// <param name="drawn">From 0, shut, to 1, gathered at the left.</param>
    public static Cut BathCurtain(float drawn)
    {
        var width = 560 - 480 * drawn;
        return new Cut().Pale.Box(-280, 20, width, 470).Shade.Repeat(8, (cut, i) => cut.Taper(3, 12, $"{-270 + i * width / 8},490 {-266 + i * width / 8},20"));
    }

    public static Cut BaldDoll() =>
        new Cut()
            .Accent.Shape("-20,90 20,90 46,0 -46,0")
            .Pale.Line(11, "-20,82 -50,52")
            .Line(11, "20,82 50,56")
            .Oval(0, 118, 30)
            .Body.Oval(-11, 118, 5)
            .Oval(11, 118, 5);

    public static Cut Footprints() => new Cut().Body.Repeat(9, (cut, i) => cut.Oval(-320 + i * 80, i * 7 + i % 2 * 14, 20, 6));

    public static Cut Resin() => new Cut().Deep.Oval(6, 84, 24, 16).Flame.Taper(5, 13, "0,90 ~4,50 0,10").Taper(4, 10, "18,70 ~20,50 17,30").Oval(0, 6, 10, 13);

    /// <summary>Three masked boys on a stage; the last has a book.</summary>
    public static Cut CastPhotograph()
    {
        var photograph = new Cut().Pale.Box(-440, -300, 880, 600).Tone(.55f).Box(-400, -230, 800, 490).Tone(.3f).Box(-400, -230, 800, 70);
        foreach (var (x, held) in new[] { (-220, Held.None), (0, Held.None), (220, Held.Book) })
            photograph.Put((People.Boy with { Hat = Hat.None, Held = held }).Draw(Pose.Idle), x, -180, 1.4f).Put(Items.Mask(), x + 12, 60, .95f);
        return photograph;
    }
}
