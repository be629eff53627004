namespace Lantern.Art;

/// <summary>The stored scenery, and the rest of the cellar under the hatch.</summary>
public static class Ep4Cellar
{
    public static Cut HouseFlat() =>
        Flat(330, 600, .8f)
            .Put(Mansion().Silhouette(.2f), 0, 150, 280 / Mansion().Bounds().Width)
            .Tone(.5f)
            .Box(-155, 10, 310, 150)
            .Put(Crescent(34), -84, 510);

    public static Cut SeaFlat() =>
        Flat(380, 470, .94f)
            .Accent.Oval(40, 300, 62)
            .Repeat(4, (sea, row) =>
                sea.Tone(.5f + row * .1f)
                    .Box(-180, 10, 360, 250 - row * 56)
                    .Repeat(5, (waves, i) => waves.Put(Crest(.5f + row * .1f), -180 + i * 72, 258 - row * 56))
            );

    public static Cut ForestFlat() =>
        Flat(300, 660, .86f)
            .Repeat(6, (wood, i) => wood.Put(Fir(i < 3 ? .6f : .2f), (i % 3 - 1) * 76, i < 3 ? 190 + i % 2 * 90 : 10, i < 3 ? .85f : .8f + i % 2 * .14f));

    /// <summary>A bench with crows on it, all looking one way.</summary>
    public static Cut Stalls(int crows) =>
        new Cut()
            .Box(-crows * 44, 56, crows * 88, 14)
            .Box(-crows * 44 + 20, 0, 14, 58)
            .Box(crows * 44 - 34, 0, 14, 58)
            .Repeat(crows, (row, i) => row.Put(Crow(), (i - crows / 2f) * 84 + 42, 68, (70 + i * 7 % 3 * 7) / Crow().Bounds().Height, flip: true));

    /// <summary>A shelf on a bracket, as full of crows as the benches.</summary>
    public static Cut Gallery(int crows) =>
        new Cut()
            .Box(-crows * 40, -12, crows * 80 + 40, 14)
            .Line(9, $"{crows * 10},-8 ~{crows * 32},-26 {crows * 40 + 30},-80")
            .Repeat(crows, (row, i) => row.Put(Crow(), (i - crows / 2f) * 76 + 42, 0, (62 + i * 7 % 3 * 7) / Crow().Bounds().Height, flip: true));

    /// <summary>One round arch of the vault, filled in; its 0,0 is the middle of the round.</summary>
    public static Cut VaultBay(float radius) => new Cut().Oval(0, 0, radius).Put(Voussoirs(radius - 44, 40, 33).Darker(.12f));

    public static Cut Drawers() =>
        new Cut()
            .Box(-120, 20, 240, 230)
            .Box(-112, 0, 24, 22)
            .Box(88, 0, 24, 22)
            .Box(-134, 246, 268, 16, 5)
            .Repeat(3, (chest, i) => chest.Lift.Box(-106, 34 + i * 70, 212, 60).Flame.Oval(-54, 64 + i * 70, 7).Oval(54, 64 + i * 70, 7))
            .Put(Sack(110), 50, 260);

    /// <summary>The top drawer pulled out, with crape hanging from it.</summary>
    public static Cut OpenDrawer() =>
        new Cut()
            .Tone(-.2f)
            .Box(-106, 174, 212, 60)
            .Tone(.3f)
            .Box(-122, 140, 244, 62)
            .Flame.Oval(-62, 170, 8)
            .Oval(62, 170, 8)
            .Tone(-.2f)
            .Shape("-30,204 24,204 ~16,150 26,96 4,110 -14,90 ~-14,150");

    /// <summary>Laid to the right of its 0,0, and up to the slope of the vault.</summary>
    public static Cut NewBricks()
    {
        var wall = new Cut();
        for (var row = 0; row < 17; row++)
        {
            for (var x = row % 2 * -29; x < 350; x += 58)
            {
                var (left, right) = (Math.Max(x, 0), Math.Min(x + 54, 350));
                if (row * 26 + 22 < 444 - right * .17f)
                    wall.Tone((row * 5 + x + 29) % 4 * .025f).Box(left, row * 26 + 2, right - left, 22);
            }
        }
        return wall;
    }

    static Cut Flat(float w, float h, float sky) =>
        new Cut().Box(-w / 2, 0, w, h).Box(-w / 2, 0, 10, h + 24).Box(w / 2 - 10, 0, 10, h + 24).Tone(sky).Box(-w / 2 + 10, 10, w - 20, h - 20);

    static Cut Crest(float tone) => new Cut().Tone(tone).Shape("0,0 ~30,12 56,36 ~56,14 72,0");

    static Cut Fir(float tone) =>
        new Cut().Tone(tone).Box(-7, 0, 14, 80).Repeat(6, (fir, i) => fir.Shape($"{-72 + i * 10},{60 + i * 52} {72 - i * 10},{60 + i * 52} 0,{160 + i * 50}"));
}
