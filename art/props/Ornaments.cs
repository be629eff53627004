namespace Lantern.Art;

/// <summary>What a house keeps for show, and what it has put away.</summary>
public static class Ornaments
{
    public static Cut Pedestal(float w = 90, float h = 230) =>
        new Cut()
            .Box(-w / 2 - 14, 0, w + 28, 22)
            .Box(-w / 2, 20, w, h - 34)
            .Lift.Box(-w / 2 - 16, h - 16, w + 32, 16, 3)
            .Slit.Repeat((int)(w / 22), (cut, i) => cut.Line(1.6f, $"{-w / 2 + 12 + i * 22},34 {-w / 2 + 12 + i * 22},{h - 30}"));

    public static Cut Urn() =>
        new Cut().Shape("-30,0 30,0 ~10,16 9,30 ~44,58 ~42,96 54,118 -54,118 ~-42,96 ~-44,58 -9,30 ~-10,16").Slit.Line(1.8f, "-40,92 40,92");

    public static Cut Globe() =>
        new Cut()
            .Taper(10, 5, "0,70 ~-24,30 -52,0")
            .Taper(10, 5, "0,70 ~24,30 52,0")
            .Box(-6, 56, 12, 70)
            .Tone(.2f)
            .Oval(0, 196, 64)
            .Body.Shape("~-40,230 ~-10,240 ~0,212 ~-16,190 ~-8,156 ~-30,176")
            .Shape("~16,226 ~46,220 ~50,186 ~28,160 ~20,196")
            .Line(6, "24,268 ~74,210 ~50,140 -24,124");

    /// <summary>The bells that called the servants, one for each room.</summary>
    public static Cut BellBoard(int bells = 4) =>
        new Cut()
            .Box(-bells * 30 - 8, 0, bells * 60 + 16, 16, 3)
            .Repeat(bells, (cut, i) => cut.Put(Bell(), (i - (bells - 1) / 2f) * 60, 4, turn: i == 2 ? 16 : 0));

    static Cut Bell() => new Cut().Line(2.4f, "0,0 ~12,-10 ~-6,-20 0,-30").Flame.Shape("-14,-56 ~-9,-40 ~0,-28 ~9,-40 14,-56").Body.Oval(0, -59, 4);

    /// <summary>A stand of umbrellas; a priest has left his hat on it.</summary>
    public static Cut UmbrellaStand() =>
        new Cut()
            .Line(5, "-12,90 -26,200 ~-38,218 -48,200")
            .Taper(16, 5, "-12,90 -23,176")
            .Line(5, "10,90 18,206")
            .Oval(19, 204, 46, 7)
            .Shape("-4,206 42,206 ~38,228 ~19,234 ~0,228")
            .Lift.Shape("-26,0 26,0 32,116 -32,116")
            .Slit.Line(1.8f, "-30,98 30,98")
            .Line(1.8f, "-26,16 26,16");

    public static Cut RockingHorse() => new Cut().Line(9, "-130,44 ~-70,10 ~0,4 ~70,10 130,44").Put(Animals.Horse(1), -4, 14, .72f);

    /// <summary>Pictures that lean against one another, with their backs to the room.</summary>
    public static Cut Canvases() => new Cut().Put(Stretcher(190, 260), -30, 0, turn: 2).Put(Stretcher(220, 180), 30, 0, turn: -2).Put(Stretcher(110, 130), -50);

    static Cut Stretcher(float w, float h) =>
        new Cut().Box(-w / 2, 0, w, h).Tone(.14f).Box(-w / 2 + 12, 12, w - 24, h - 24).Body.Box(-5, 0, 10, h).Box(-w / 2, h / 2 - 5, w, 10);

    /// <summary>Boxes on boxes, each with its label.</summary>
    public static Cut Boxes(int count = 4, int seed = 1)
    {
        var cut = new Cut();
        var random = new Random(seed);
        var y = 0f;
        for (var i = 0; i < count; i++)
        {
            var (x, w, h) = (random.Next(-12, 13), 150 - i * 12 + random.Next(20), 56 + random.Next(22));
            cut.Tone(i % 2 * .06f).Box(x - w / 2f, y, w, h).Lift.Box(x - w / 2f - 4, y + h - 14, w + 8, 14).Pale.Box(x - 16, y + 14, 32, 16);
            y += h + 1;
        }
        return cut;
    }
}
