using System.Numerics;

namespace Lantern.Rooms;

/// <summary>The smoke of the cliff house comes in from the sea, and goes down the chimney.</summary>
static class ChimneySmoke
{
    public const float Seconds = 4;
    const int Puffs = 7;

    /// <param name="hang">Hangs one puff into the room.</param>
    /// <param name="way">It ends at the chimney, after as many seconds.</param>
    /// <param name="clearness">How clearly all of it is seen.</param>
    public static Cue[] Drifts(Func<Cut, ObjectBuilder> hang, Func<float, Vector2> way, Func<float> clearness, float size = 1)
    {
        return [.. Enumerable.Range(0, Puffs).Select(Puff)];

        Cue Puff(int number)
        {
            float Since(float time) => (time + number * Seconds / Puffs) % Seconds;
            return hang(new Cut().Oval(-14, number % 2 * 12, 30, 20).Oval(16, 6 - number % 2 * 12, 24, 16).Fuse())
                .Cue.Goes(time => way(Since(time)))
                .Grows(time => size * (1 - .17f * Since(time)))
                .Fades(time => .7f * clearness() * (Easing.Between(Since(time), 0, .6f) - Easing.Between(Since(time), Seconds - .2f, Seconds)));
        }
    }
}
