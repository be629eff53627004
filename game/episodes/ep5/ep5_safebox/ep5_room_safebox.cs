namespace Lantern.Graphs;

/// <summary>The safe leaves the room by itself when it opens.</summary>
public sealed class ep5_room_safebox : CloseUpGraph
{
    /// <summary>Set by the dial, for the house to read.</summary>
    [Names(Named.Flag)]
    public string SolvedFlag = "PUZZLE_SAFEBOX_SOLVED";

    protected override void Begin() => PlaySong("DARKNESS_1", false);
}
