namespace Lantern.Art;

/// <summary>The corridor of the first floor.</summary>
public static class Ep1Upstairs
{
    /// <summary>The plant that was watered with ink: a pot, and a stem that climbs out of the picture.</summary>
    public static Cut InkPlant() =>
        new Cut()
            .Taper(20, 9, "0,90 ~-30,220 ~30,360 ~-20,520 ~20,680 150,800")
            .Repeat(13, (cut, i) =>
                cut.Put(Leaf(), MathF.Sin(i * 1.05f + 3) * 20, 150 + i * 46, 1.3f - i % 3 * .2f, i % 2 == 0 ? -62 - i * 7 % 40 : 58 + i * 11 % 40)
            )
            .Shape("-44,0 44,0 34,18 ~62,70 58,104 70,116 -70,116 -58,104 ~-62,70 -34,18");

    /// <summary>The same stem, on its way along the ceiling.</summary>
    public static Cut Creeper(float length)
    {
        var (cut, random) = (new Cut(), new Random(3));
        for (var x = 0f; x < length; x += 44)
        {
            cut.Line(7, (x, Sway(x)), (x + 44, Sway(x + 44)));
            cut.Put(Leaf(), x, Sway(x), .4f + random.NextSingle() * .45f, random.Next(3) == 0 ? random.Next(-70, -20) : random.Next(170, 250));
        }
        return cut;

        static float Sway(float x) => 34 * MathF.Sin(x / 130) + 16 * MathF.Sin(x / 53);
    }

    /// <summary>Frosted glass over a door, lit from within.</summary>
    public static Cut Fanlight(float w) =>
        new Cut()
            .Shape($"{-w / 2 - 16},0 ~{-w * .4f},{w * .4f} ~0,{w * .56f} ~{w * .4f},{w * .4f} {w / 2 + 16},0")
            .Flame.Shape($"{-w / 2},10 ~{-w * .34f},{w * .35f} ~0,{w * .48f} ~{w * .34f},{w * .35f} {w / 2},10")
            .Repeat(5, (cut, i) => cut.Put(new Cut().Line(5, (0, 0), (0, w / 2)), 0, 6, turn: i * 30 - 60));

    /// <summary>At full length and more, with the keys of the house in his hand.</summary>
    public static Cut Ancestor() =>
        new Cut()
            .Box(-200, 0, 400, 640, 6)
            .Flame.Line(4, "-184,16 184,16 184,624 -184,624 -184,16")
            .Put(Palmette(44, 8), 0, 640)
            .Tone(.52f)
            .Box(-168, 32, 336, 576)
            .Put(Drape(130, 570), -164, 606)
            .Put((People.Undertaker with { Belly = 26 }).Draw(Pose.Idle with { Lean = -5, Nod = -10, NearHand = new(70, -70) }), 24, 40, 1.08f, flip: true);

    /// <summary>Three planks, no longer on the door.</summary>
    public static Cut FallenPlanks() => new Cut().Put(Plank(250), -20, 6, turn: 3).Put(Plank(230), 30, 26, turn: -9).Put(Plank(300), 196, 150, turn: 100);

    static Cut Plank(float w) =>
        new Cut()
            .Tone(.42f)
            .Shape($"{-w / 2},-14 {w / 2},-14 {w / 2 - 22},-4 {w / 2 + 6},2 {w / 2 - 14},14 {-w / 2},14")
            .Deep.Line(3, $"{-w / 2 + 18},0 {-w / 2 + 22},30 {-w / 2 + 34},36")
            .Line(3, $"{w / 2 - 44},0 {w / 2 - 48},32");

    static Cut Leaf() => new Cut().Line(4, "0,0 0,30").Shape("0,26 ~-24,30 ~-28,60 ~-10,92 4,122 ~14,88 ~30,58 ~22,28");
}
