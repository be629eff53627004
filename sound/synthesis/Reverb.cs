namespace Lantern.Sound;

/// <summary>The echo of a place: eight paths whose ends feed one another. It goes on where the last samples ended.</summary>
sealed class Reverb
{
    const int Paths = 8;

    /// <summary>Seconds that the sound needs from wall to wall, all different so that the echoes never fall together.</summary>
    static readonly float[] Walls = [.0297f, .0371f, .0411f, .0437f, .0531f, .0613f, .0677f, .0739f];

    readonly float[][] air;
    readonly float[] fade;
    readonly int[] at = new int[Paths];
    readonly float[] dull = new float[Paths];
    readonly float follow;

    public Reverb(Space space)
    {
        air = [.. Walls.Select(wall => new float[Math.Max(8, (int)(wall * space.Size * Wave.Rate))])];
        fade = [.. air.Select(path => Pow(10, -3f * path.Length / (space.Ring * Wave.Rate)))];
        follow = 1 - Exp(-2 * PI * space.Bright / Wave.Rate);
    }

    /// <summary>What the left and the right ear hear when the next sample enters.</summary>
    public (float Left, float Right) Next(float dry)
    {
        Span<float> end = stackalloc float[Paths];
        float sum = 0;
        for (int i = 0; i < Paths; i++)
        {
            dull[i] += (air[i][at[i]] - dull[i]) * follow;
            end[i] = dull[i] * fade[i];
            sum += end[i];
        }
        float enters = dry * .5f;
        for (int i = 0; i < Paths; i++)
        {
            air[i][at[i]] = end[i] - sum * .25f + (i % 2 == 0 ? enters : -enters);
            if (++at[i] == air[i].Length)
                at[i] = 0;
        }
        return (end[0] - end[1] + end[2] - end[3] + end[4] * .7f + end[6] * .7f, end[1] + end[3] * .7f - end[4] + end[5] - end[6] + end[7]);
    }
}
