/// <summary>How one stay in a room went. Times are milliseconds.</summary>
sealed record RoomVisit(string Room)
{
    /// <summary>From the last frame of the room before to the first picture of this one.</summary>
    public double Dark { get; set; }

    /// <summary>What all processors spent meanwhile: unlike the clock, it can be compared on a busy machine.</summary>
    public double Busy { get; set; }

    /// <summary>How many frames came late in the first half second, while it fades in.</summary>
    public int LateInFade { get; set; }

    /// <summary>How many came late after that.</summary>
    public int Late { get; set; }
    public double Longest { get; set; }

    /// <summary>The most that was resident once the room had settled.</summary>
    public long Megabytes { get; init; }

    public static RoomVisit Parse(string line)
    {
        var words = line.Split(' ');
        return new(words[0])
        {
            Dark = double.Parse(words[1]),
            Busy = double.Parse(words[2]),
            Late = int.Parse(words[3]),
            Longest = double.Parse(words[4]),
            LateInFade = int.Parse(words[5]),
        };
    }

    public string ToLine() => $"{Room} {Dark} {Busy} {Late} {Longest} {LateInFade}";

    public override string ToString() =>
        $"{Room, -32}{Dark, 5:0} ms dark{Busy, 6:0} ms busy{LateInFade, 3} late in the fade,{Late, 3} later, the longest{Longest, 4:0} ms{Megabytes, 5} MB";
}
