namespace Lantern.Art;

/// <summary>What stands on black cards.</summary>
public static class Emblems
{
    /// <summary>The title as the menus have it, with the lantern hanging from its first word; round its 0,0.</summary>
    public static Cut Logo() =>
        new Cut()
            .Put(Word("Lantern"), -360, 30)
            .Put(Word("House"), -360, -112)
            .Accent.Line(4, "274,36 274,0")
            .Put(Items.Lantern().Darker(-.2f), 274, -124, 1.15f)
            .Lamp(274, -78, 260)
            .Sized(1.6f);

    /// <summary>Black shapes before rings of light that rise from their 0,0.</summary>
    public static Cut Vignette(Cut shapes) =>
        new Cut().Repeat(5, (cut, ring) => cut.Tone(.2f + ring * .17f).Oval(0, 150, 250 - ring * 18)).Tone(-1).Box(-300, -110, 600, 112).Put(shapes);

    /// <summary>Lit letters with a red shadow, beginning at 0,0.</summary>
    static Cut Word(string text)
    {
        var letters = Pictures.Lettering(text, 142).Scraps[0].Path;
        return new Cut().Put(new Cut().Accent.Add(letters), -letters.Bounds.Left - 4, -5).Put(new Cut().Flame.Add(letters), -letters.Bounds.Left);
    }
}
