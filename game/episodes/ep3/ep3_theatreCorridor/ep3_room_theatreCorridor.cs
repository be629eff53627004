namespace Lantern.Graphs;

/// <summary>The passage into the theatre; he has no more use for his bag.</summary>
public sealed class ep3_room_theatreCorridor : Graph
{
    public required List<SceneObject> Spawpoints;

    public ep3_room_theatreCorridor() => OnRoom(() => AwakeWith(Spawpoints!, "VarazaLamp", "varazaLamp"), Start, ExitAtOnce);

    async Chain Start()
    {
        ShowInventory(false);
        PlaySong("MUSIC_DARKNESS_LIGHT_V5", loop: true);
        RoomStartDone();
    }
}
