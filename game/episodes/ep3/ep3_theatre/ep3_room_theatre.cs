namespace Lantern.Graphs;

/// <summary>The empty auditorium.</summary>
public sealed class ep3_room_theatre : Graph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_theatre() => OnRoom(() => AwakeWith(Spawpoints!, "varaza", "varaza"), Start, () => ExitStopping(1, "FX_AMBIENCE_THEATRE"));

    async Chain Start()
    {
        ShowInventory(false);
        PlaySong("MUSIC_DARKNESS_LIGHT_V5", loop: true);
        PlaySound("FX_AMBIENCE_THEATRE", loop: true);
        RoomStartDone();
    }
}
