using Lantern.Rooms;
using Lantern.Sound;

namespace Lantern.Commands;

/// <summary>Straight into a room, in the episode to which it belongs.</summary>
public static class RoomLauncher
{
    public static World Open(string room, Machine machine)
    {
        var world = GameBootstrap.Open(machine);
        var episode = EpisodeId.Of(room);
        Catalogue.Of(episode); // a mistake in its sounds is told here; the hub would never be ready
        GameBootstrap.EnableEpisode(episode);
        var hub = GameManager.Instance;
        hub.Initialize();
        while (!hub.Ready)
            world.Frame();
        if (hub.EpisodeAvailable(episode) && !episode.Equals(hub.CurrentEpisodePrefix, StringComparison.OrdinalIgnoreCase))
            hub.SwitchEpisode(episode);
        world.Frame();
        world.LoadScene(room);
        world.Frame();
        return world;
    }
}
