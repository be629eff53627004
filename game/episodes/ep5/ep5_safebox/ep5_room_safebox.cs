namespace Lantern.Graphs;

/// <summary>The safe leaves the room by itself when it opens.</summary>
public sealed class ep5_room_safebox : CloseUpGraph
{
    protected override void Begin() => PlaySong("DARKNESS_1", false);
}
