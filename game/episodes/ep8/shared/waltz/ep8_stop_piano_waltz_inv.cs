namespace Lantern.Graphs;

/// <summary>The inverted waltz follows him into the mirrored maze only.</summary>
public sealed class ep8_stop_piano_waltz_inv : Graph
{
    /// <summary>Only when it was stopped.</summary>
    public event GraphEventHandler? External_2;

    public void External_1()
    {
        if (NextRoomIs("ep8_mazeMirror"))
            return;
        StopSound("WALTZ_INVERTED", .3f);
        Raise(External_2);
    }
}
