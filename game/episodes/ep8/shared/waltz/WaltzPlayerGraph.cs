namespace Lantern.Graphs;

/// <summary>A waltz plays from the solved melody until the spider is seen, and goes on from room to room.</summary>
public abstract class WaltzPlayerGraph : Graph
{
    protected static void Play([Names(Named.Sound)] string waltz)
    {
        if (FlagBoolCheck("PIANO_PUZZLE_SOLVED") && !FlagBoolCheck("PIANO_JUMP_SCARE"))
            KeepLooping(waltz);
    }
}
