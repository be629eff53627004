namespace Lantern.Sound;

/// <summary>A sound that returns for as long as a loop plays: a creak, an owl, a clock.</summary>
/// <param name="every">Frames from one return to the next.</param>
/// <param name="takes">Played in turn, so that none is heard twice running.</param>
sealed class Visitor(int every, params Clip[] takes)
{
    /// <summary>Of the time in which it is silent it may come so much too early or too late.</summary>
    const float Uneven = .3f;

    readonly int longest = takes.Max(take => take.Frames);

    /// <summary>The frame at which it first comes. What begins with the loop keeps its beat.</summary>
    public int First { get; init; }

    /// <summary>How loud it is in each ear.</summary>
    public StereoGain Place { get; init; } = StereoGain.Both;

    public long Bytes => takes.Sum(take => take.Bytes);

    /// <summary>Adds what of it falls into a block.</summary>
    /// <param name="now">Frames since the loop began.</param>
    /// <param name="visit">Another time it comes at other moments.</param>
    public void Play(Span<float> block, long now, int visit, StereoGain level, StereoGain step)
    {
        long end = now + block.Length / 2;
        int spread = (int)Min(First, Uneven * Max(0, every - longest));
        for (long number = Math.Max(0, (now - First - longest) / every - 1); number * every + First - spread < end; number++)
        {
            var take = takes[(number + visit) % takes.Length];
            long start = number * every + First + (int)(spread * Either((uint)number, (uint)visit));
            int from = (int)Math.Max(0, start - now);
            int to = (int)Math.Min(end - now, start + take.Frames - now);
            if (from < to)
                Playhead.AddMono(block[(2 * from)..(2 * to)], take, (int)(now + from - start), (level + step * from) * Place, step * Place);
        }
    }

    /// <summary>−1 to 1, always the same for the same two numbers.</summary>
    static float Either(uint number, uint visit)
    {
        uint mixed = ((number + 1) * 0x9E3779B9) ^ ((visit + 1) * 0x85EBCA6B);
        mixed = (mixed ^ (mixed >> 15)) * 0x2C1B3C6D;
        mixed = (mixed ^ (mixed >> 13)) * 0x297A2D39;
        return (mixed ^ (mixed >> 16)) / (float)uint.MaxValue * 2 - 1;
    }
}
