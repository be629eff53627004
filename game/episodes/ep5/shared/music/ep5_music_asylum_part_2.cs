namespace Lantern.Graphs;

/// <summary>The music of the lower wards.</summary>
public sealed class ep5_music_asylum_part_2 : Graph
{
    public void In() => PlaySong(InventoryHasObject("INV_CRYSTALEYE") ? "GAMEPLAY_4" : "DARKNESS_2", loop: true);
}
