namespace Lantern.Art;

/// <summary>The scenery of which the doctor dreams: nature, with the strings showing.</summary>
public static class Ep6Flats
{
    public static readonly Held Taper = new(() => new Cut().Box(-18, 4, 36, 5, 2).Put(Candle(44), 0, 8)) { Carriage = new(84, -60) };

    /// <summary>Hangs so far under 0,0.</summary>
    public static Cut OnString(Cut thing, float drop) => new Cut().Line(1.6f, $"0,0 0,{-drop}").Put(thing, 0, -drop);

    /// <summary>A spruce sawn from a board, with the brace that holds it up.</summary>
    public static Cut Spruce() =>
        new Cut()
            .Line(5, "0,190 120,0 0,4")
            .Put(Sawn())
            .Lift.Repeat(4, (tree, i) => tree.Line(4, $"{-74 + i * 15},{108 + i * 80} ~0,{128 + i * 80} {74 - i * 15},{108 + i * 80}"));

    public static Cut SpruceFromBehind() =>
        Sawn().Tone(.6f).Box(-7, 0, 14, 440).Box(-90, 100, 180, 12).Box(-66, 196, 132, 12).Box(-46, 280, 92, 12).Put(new Cut().Accent.Ring(30, 150, 14, 4));

    /// <summary>A row of waves on an axle that begins at 0,0.</summary>
    public static Cut Roller(float w) =>
        new Cut()
            .Put(Waves(w, 64), w / 2)
            .Pale.Repeat((int)w / 90, (cut, i) => cut.Taper(1, 6, $"{w - 6 - i * 90},38 ~{w - 30 - i * 90},62 {w - 56 - i * 90},53"));

    /// <summary>Hangs from 0,0; its lower right corner is hooked up.</summary>
    public static Cut Gauze() =>
        new Cut()
            .Tone(.72f)
            .Shape("-170,0 170,0 196,-330 ~110,-400 ~30,-520 -10,-600 -210,-600")
            .Tone(.95f)
            .Repeat(9, (cut, i) =>
                cut.Taper(3, 13, $"{i * 38 - 152},-6 ~{i * 42 - 170},{-250 + i * 6} {(i < 5 ? i * 40 - 190 : i * 44 - 176)},{(i < 5 ? -596 : -698 + i * 48)}")
            )
            .Tone(.5f)
            .Shape("196,-330 ~110,-400 ~30,-520 -10,-600 ~10,-470 70,-340")
            .Body.Box(-210, -8, 420, 14, 6);

    /// <summary>Climbs to the left from 0,0.</summary>
    public static Cut CellarStairs(int steps) =>
        new Cut()
            .Repeat(steps, (cut, i) => cut.Box(-30 - i * 24, i * 16 - 10, 40, 26))
            .Box(-steps * 24 - 56, steps * 16 - 8, 70, 96, 6)
            .Flame.Box(-steps * 24 - 44, steps * 16 + 2, 42, 76, 4);

    public static Cut Dripstones(int count) =>
        new Cut().Repeat(count, (cut, i) =>
            cut.Shape($"{i * 62 - 40},10 {i * 62 + 40},10 ~{i * 62 + 12},-50 {i * 62},{-90 - i * 53 % 130} ~{i * 62 - 14},-50")
        );

    public static Cut Ripples() => new Cut().Repeat(4, (cut, i) => cut.Ring(0, 0, 70 + i * 56, 2.5f, 8 + i * 8));

    /// <summary>Its deck is a keyboard.</summary>
    public static Cut Bridge() =>
        new Cut()
            .Shape("-540,0 -400,0 ~-300,150 ~0,226 ~300,150 400,0 540,0 540,290 -540,290")
            .Pale.Repeat(42, (keys, i) => keys.Box(i * 26 - 540, 246, 23, 42))
            .Deep.Repeat(42, (keys, i) => keys.Box(i * 26 - 523, 264, i % 7 is 2 or 6 ? 1 : 14, 25));

    /// <summary>A shell with a stool in it, for a very small prompter.</summary>
    public static Cut PromptBox() =>
        new Cut().Accent.Shape("-66,0 ~-62,90 ~0,136 ~62,90 66,0").Flame.Shape("-48,0 ~-44,80 ~0,116 ~44,80 48,0").Put(Stool(), 0, 0, .4f);

    /// <summary>A child sits up in it.</summary>
    public static Cut Cot() =>
        new Cut()
            .Box(-44, 10, 88, 14)
            .Line(4, "-44,0 -44,52")
            .Line(4, "44,0 44,36")
            .Shape("-34,22 ~-28,42 -16,42 -8,26 ~16,32 40,22")
            .Oval(-22, 51, 9)
            .Accent.Shape("-32,54 -13,57 ~-24,70 -42,68");

    /// <summary>The front of the drowned theatre.</summary>
    public static Cut Portico() =>
        new Cut()
            .Shape("-220,160 220,160 220,178 0,240 -220,178")
            .Box(-230, 0, 460, 18)
            .Pair(new Cut().Box(70, 0, 24, 164).Box(124, 0, 24, 164).Box(178, 0, 24, 164));

    public static Cut Throat() =>
        new Cut().Shape("-480,-60 -420,160 -280,260 -160,400 80,420 240,330 430,240 490,0 400,-200 260,-380 20,-410 -220,-360 -340,-220");

    /// <summary>The curtain at the left side of the stage.</summary>
    public static Cut Leg() =>
        new Cut()
            .Accent.Shape("-20,0 62,0 ~50,130 36,230 ~100,420 150,690 -20,690")
            .Shade.Taper(3, 16, "20,236 ~56,430 90,686")
            .Taper(3, 14, "4,236 24,686")
            .Taper(3, 12, "14,220 24,4")
            .Flame.Line(8, "-18,240 38,226");

    public static Cut Border() =>
        new Cut().Accent.Repeat(7, (swags, i) => swags.Oval(i * 160 - 480, -22, 92, 40)).Flame.Box(-580, -8, 1160, 6).Body.Box(-590, -2, 1180, 30);

    static Cut Sawn() =>
        new Cut().Shape(
            "-14,0 14,0 14,70 130,70 60,170 104,164 44,254 82,248 28,334 56,330 0,460 -56,330 -28,334 -82,248 -44,254 -104,164 -60,170 -130,70 -14,70"
        );
}
