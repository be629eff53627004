using System.Numerics;

namespace Lantern.Rooms;

// The four shots of the film. Each begins and ends behind a card.
public sealed partial class ep2_theatre
{
    const float HopSeconds = .5f;

    readonly Cut sitting = Ep2Fable.Rabbit();
    readonly Cut leaping = Ep2Fable.Rabbit(leaps: true);

    void TheRoad()
    {
        Player(Ep2Fable.Road()).Seen(4, 13);
        Rabbit(.8f, 4, 13, Hops(5, new(300, 712), new(860, 654), 6), Hops(9.4f, new(860, 654), new(1260, 560), 5))
            .Grows(time => 1 - .55f * Easing.Between(time, 9.4f, 12));
        for (var i = 0; i < 3; i++)
            Player(FlyingCrow(), .7f)
                .Seen(4, 13)
                .Cycles(6 + i, FlyingCrow(), FlyingCrow(-.7f))
                .Goes((5 + i * .6f, 300, 300 + i * 50), (9 + i * .6f, 1000, 220 + i * 60), (13, 1400, 250 + i * 40));
    }

    /// <summary>He thinks for a moment before the twelfth.</summary>
    void TheSteps()
    {
        Player(Ep2Fable.Stair()).Seen(15, 24);
        Rabbit(.55f, 15, 24, Hops(16, new(488, 300), new(1192, 696), 11), Hops(22.3f, new(1192, 696), new(1256, 732), 1));
    }

    void TheFox()
    {
        const float FoxX = 1200;
        const float Floor = 732;
        Cut[] flames = [.. Enumerable.Range(0, 4).Select(Ep2Cellar.Flames)];
        var (greeting, praying) = (Ep2Fable.Fox(lantern: true), Ep2Fable.Fox(lantern: false));
        Player(Ep2Fable.Den()).Seen(26, 38);
        Player(greeting, 1.1f)
            .Seen(26, 33.4f)
            .Mirrored(_ => true)
            .Looks(time => time < 31 ? greeting : praying)
            .Goes((0, FoxX, Floor))
            .Turns(time => 12 * (Easing.Between(time, 29, 29.6f) - Easing.Between(time, 30, 30.6f)));
        Player(flames[0], 1.4f)
            .Seen(31, 36, .1f)
            .Cycles(9, flames)
            .Goes((0, FoxX, Floor))
            .Grows(time => Easing.Between(time, 31, 32.6f) - Easing.Between(time, 33.6f, 35.4f));
        Player(Ep2Fable.Biretta(), 1.1f)
            .Seen(33.6f, 38)
            .Goes(time => new(FoxX + 40 * MathF.Sin(Math.Min(time, 36) * 4), float.Lerp(300, Floor, Easing.Between(time, 33.6f, 36))));
        Rabbit(1.1f, 26, 38, Hops(27, new(320, Floor), new(820, Floor), 4), Hops(31.8f, new(820, Floor), new(620, Floor), 1));
    }

    /// <summary>It fits him, but for the ears.</summary>
    void ThePresent()
    {
        const float Grass = 632;
        Player(Ep2Fable.Churchyard()).Seen(40, 51);
        Rabbit(.9f, 40, 46.2f, Hops(45, new(600, Grass), new(900, Grass), 1, height: 130));
        Player(Ep2Fable.Ears(), .9f).Seen(45.6f, 51, .1f).Goes(time => Box(time) + new Vector2(-90, -116)).Turns(time => 8 * MathF.Sin(time * 5));
        Player(Ep2Fable.Box()).Seen(40, 51).Goes(Box);
        Player(Ep2Fable.Lid())
            .Seen(40, 51)
            .Goes(time => Box(time) - new Vector2(0, 104 + 250 * (Easing.Between(time, 43.8f, 44.5f) - Easing.Between(time, 45.9f, 46.2f))));
        Cut[] steps = [Ep2Fable.Mole(-1), Ep2Fable.Mole(1)];
        Player(steps[0], 1.1f)
            .Seen(40, 51)
            .Mirrored(_ => true)
            .Looks(time => Cue.InTurn(steps, Math.Min(time, 43.5f) * 5))
            .Goes(time => new(Box(time).X + 310, Grass))
            .Turns(time => 14 * Easing.Between(time, 48.6f, 49.4f));
        Player(Ep2Fable.Earth()).Seen(40, 51);

        static Vector2 Box(float time) => new(1420 - 460 * Easing.Between(time, 40.6f, 43.5f), Grass + 128 * Easing.Between(time, 46.8f, 48.6f));
    }

    /// <summary>He sits wherever his last run of hops has left him.</summary>
    Cue Rabbit(float size, float from, float to, params Run[] runs)
    {
        return Player(sitting, size).Seen(from, to, .5f).Goes(time => Current(time).Place(time)).Looks(time => Current(time).IsInAir(time) ? leaping : sitting);

        Run Current(float time) => runs[Math.Max(0, Array.FindLastIndex(runs, run => run.Start <= time))];
    }

    static Run Hops(float start, Vector2 from, Vector2 to, int count, float height = 44) => new(start, from, to, count, height);

    sealed record Run(float Start, Vector2 From, Vector2 To, int Count, float Height)
    {
        public Vector2 Place(float time) => Vector2.Lerp(From, To, Done(time) / Count) - new Vector2(0, Height * MathF.Sin(Done(time) % 1 * MathF.PI));

        public bool IsInAir(float time) => Done(time) % 1 is > .12f and < .8f;

        float Done(float time) => Math.Clamp((time - Start) / HopSeconds, 0, Count);
    }
}
