namespace Lantern.Graphs;

/// <summary>A room of the nightmare: no bar, and one song through all five.</summary>
public abstract class NightmareRoomGraph : Graph
{
    public required List<SceneObject> Spawpoints = [];

    protected NightmareRoomGraph() => OnRoom(awake: () => AwakeWith(Spawpoints, "Varaza", "varaza"), start: Dream, exit: Leave);

    /// <summary>What goes on in the room by itself, from its start.</summary>
    protected virtual Chain Meanwhile() => Chain.Done;

    protected virtual Chain Leave() => ExitAtOnce();

    async Chain Dream()
    {
        ShowInventory(false);
        PlaySong("MUSIC_NIGHTMARE", loop: true);
        _ = Meanwhile();
        RoomStartDone();
    }
}
