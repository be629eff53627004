namespace Lantern.Graphs;

/// <summary>Out of doors it is quiet, unless he carries the eye or the mask.</summary>
public sealed class ep5_music_exteriors : Graph
{
    public void In()
    {
        if (!InventoryHasObject("INV_CRYSTALEYE") && !InventoryHasObject("INV_THING"))
            PlaySong("SILENCE", loop: true);
    }
}
