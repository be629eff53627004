/*
 * Loops the menu song without waiting for the base start.
 */
namespace Lantern.Graphs;

public sealed class KO2_episodeMenu : MenuRoomGraph
{
    protected override async Chain Start()
    {
        _ = base.Start();
        PlaySong("MAIN_MENU", loop: true);
    }
}
