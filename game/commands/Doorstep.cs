using Lantern.Rooms;

namespace Lantern.Commands;

/// <summary>Straight into a room, in the episode to which it belongs.</summary>
public static class Doorstep
{
    public static World Open(string room, Machine machine)
    {
        var world = House.Open(machine);
        var episode = RoomScene.EpisodeOf(room);
        House.Admit(episode);
        var hub = GameManager.Instance;
        hub.Initialize();
        while (!hub.Ready)
            world.Frame();
        if (hub.EpisodeAvailable(episode))
            hub.SwitchEpisode(episode);
        world.Frame();
        world.LoadScene(room);
        world.Frame();
        return world;
    }
}
