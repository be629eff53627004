namespace Lantern.Art;

/// <summary>The great bird's temple, which is the front of a theatre all the way up.</summary>
public static class Ep8Temple
{
    public static readonly Mood Foyer = new(0x040908, 0x12302E, 0xB0AE84, 0xFFF8E0, 0xB02A28, 0xF2C260);
    public static readonly Mood Gods = new(0x02070A, 0x0B2E3A, 0x62A496, 0xFAF8E2, 0xB8282C, 0xF6C560);

    /// <summary>A pale flat, 900 wide, with a shut door painted in its middle.</summary>
    public static Cut Front() =>
        new Cut()
            .Put(Ep8Rigging.Brace(400, 130).Darker(.8f), 400)
            .Tone(-.52f)
            .Box(-390, 0, 780, 440)
            .Tone(-.3f)
            .Box(-72, 0, 144, 320)
            .Shade.Box(-2, 0, 4, 320)
            .Repeat(3, (cut, i) => cut.Pair(new Cut().Put(Pillar(390), 134 + i * 118, 40)))
            .Pair(new Cut().Box(88, 0, 362, 20).Box(88, 22, 340, 18))
            .Put(Pediment(), 0, 430);

    /// <summary>The same, taken apart and leant together.</summary>
    public static Cut Folded() =>
        new Cut()
            .Put(Ep8Rigging.FlatBack(300, 520), -40, 0, 1, 4)
            .Put(Pediment().Darker(-.7f), -120, 250, .56f, 72)
            .Repeat(4, (cut, i) => cut.Put(Pillar(470).Darker(-.72f + i * .06f), 210 - i * 52, 4, 1, 14 - i * 2))
            .Accent.Line(7, "-190,190 ~20,176 210,200");

    /// <summary>0,0 is its middle. Red ink runs from the gap in the wing to a curtain, beside which a page is pinned.</summary>
    public static Cut Portrait() =>
        new Cut()
            .Put(Carvings.Wreath(48, _ => new Cut().Flame.Oval(0, 326, 17)).Warped(SkiaSharp.SKMatrix.CreateScale(1.44f, .86f)))
            .Flame.Oval(0, 0, 466, 276)
            .Deep.Oval(0, 0, 450, 260)
            .Tone(.8f)
            .Oval(0, 0, 440, 250)
            .Put(Ep8GreatBird.Whole(), 0, -136, .42f)
            .Accent.Ring(-322, 42, 50, 5, 24)
            .Line(5, "-336,18 ~-352,-50 ~-336,-110 -294,-134")
            .Line(5, "-318,-110 -294,-134 -326,-140")
            .Line(5, "-246,-196 -246,-108 -192,-108 -192,-196")
            .Shape("-243,-111 -195,-111 -195,-192 ~-214,-150 -243,-126")
            .Line(4, "-278,-172 -278,-146 -258,-146 -258,-172 -278,-172")
            .Deep.Box(-230, -326, 460, 54, 8)
            .Put(Carvings.Gilt("Our oldest subscriber", 31), 0, -298);

    /// <summary>A board on a post, with a hand's arrow.</summary>
    public static Cut Notice() =>
        new Cut()
            .Box(-7, 0, 14, 260)
            .Box(-50, 0, 100, 14)
            .Box(-140, 250, 280, 190, 8)
            .Pale.Box(-128, 262, 256, 166)
            .Put(Pictures.Lettering("To the gods", 34, dark: true), 0, 372)
            .Shade.Box(-96, 344, 192, 5)
            .Box(-96, 328, 150, 5)
            .Accent.Shape("-60,284 30,294 32,280 70,306 28,320 29,305 -61,296");

    /// <summary>The front of the highest box. Its plush is worn through in two places, so far to either side.</summary>
    public static Cut Rail(float width, float worn) =>
        new Cut()
            .Repeat((int)(width / 44), (cut, i) =>
                cut.Put(new Cut().Shape("-9,0 9,0 5,14 ~18,40 ~5,76 9,100 -9,100 ~-5,76 ~-18,40 -5,14"), 30 - width / 2 + i * 44)
            )
            .Box(-width / 2, 0, width, 14)
            .Flame.Box(-width / 2, 94, width, 5)
            .Accent.Box(-width / 2 - 8, 99, width + 16, 24, 11)
            .Pair(new Cut().Tone(.6f).Shape($"{worn - 46},123 {worn + 46},123 {worn + 34},102 {worn + 18},114 {worn},100 {worn - 18},114 {worn - 34},102"));

    public static Cut Pillar(float height) =>
        new Cut()
            .Shape($"-30,0 30,0 24,{height} -24,{height}")
            .Shade.Repeat(3, (cut, i) => cut.Box(-14 + i * 13, 24, 3, height - 66))
            .Body.Box(-38, 0, 76, 14)
            .Box(-40, height - 14, 80, 14)
            .Pair(new Cut().Oval(32, height - 24, 14).Shade.Ring(32, height - 24, 6, 3));

    static Cut Pediment() =>
        new Cut()
            .Box(-420, 0, 840, 46)
            .Shape("-456,46 456,46 0,196")
            .Shade.Repeat(27, (cut, i) => cut.Box(-398 + i * 30, 26, 14, 14))
            .Tone(-.5f)
            .Shape("-340,62 340,62 0,174")
            .Put(new Cut().Flame.Inlay(Carvings.OldSign(Ep8Stagecraft.Bird)), 0, 112, .95f);
}
