namespace Lantern.Art;

public static partial class Ep2Items
{
    /// <summary>The postcard held before the eye: the pier while it still had something on it.</summary>
    public static Cut PostcardView()
    {
        var card = new Cut().Pale.Box(-440, 0, 880, 580, 14).Tone(.62f).Box(-410, 30, 820, 520).Tone(.7f).Box(-410, 200, 820, 190).Flame.Oval(170, 290, 130);
        card.Tone(.42f).Box(-410, 30, 820, 170).Flame.Repeat(7, (glints, i) => glints.Oval(170 + i % 2 * 30 - 15, 188 - i * 20, 110 - i * 11, 3));
        card.Put(Pier(), 0, 140).Pale.Repeat(3, (gulls, i) => gulls.Put(new Cut().Line(3, "-18,4 ~-9,9 0,0 ~9,9 18,4"), 290 + i * 36, 450 + i * 47 % 60));
        return new Cut().Put(card.Put(new Cut().Accent.Inlay(Lettering("Wish you were here", 40)), -136, 476), turn: 3);
    }

    static Cut Pier() =>
        new Cut()
            .Box(-410, 110, 740, 12)
            .Box(-410, 144, 740, 3)
            .Repeat(49, (rail, i) => rail.Box(i * 15 - 408, 120, 2, 26))
            .Repeat(10, (piles, i) => piles.Box(i * 80 - 404, 0, 8, 112))
            .Repeat(9, (braces, i) => braces.Line(2.5f, $"{i * 80 - 400},24 {i * 80 - 320},108").Line(2.5f, $"{i * 80 - 400},108 {i * 80 - 320},24"))
            .Repeat(6, (pavilion, i) => pavilion.Box(82 + i * 34, 120, 7, 80))
            .Shape("62,196 278,196 244,218 ~226,262 ~184,288 170,322 ~156,288 ~114,262 96,218")
            .Line(3, "170,320 170,364")
            .Repeat(3, (lamps, i) => lamps.Box(i * 150 - 350, 120, 4, 100).Oval(i * 150 - 348, 226, 9))
            .Put(People.LadyInTheRain.Draw(Pose.Idle).Silhouette(), -120, 120, .22f)
            .Accent.Shape("171,364 212,354 171,342");
}
