namespace Lantern.Graphs;

/// <summary>The storage room; something walks on the roof, and stops, and walks.</summary>
public sealed class ep1_room_storageRoom : Ep1RoomGraph
{
    public required List<SceneObject> Spawnpoints;

    public ep1_room_storageRoom() => OnRoom(Awake, Start, Exit, GiveDebugItems);

    async Chain Awake()
    {
        await SpawnPlayer(Spawnpoints, "Varaza", "varaza");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        _ = Tick();
        if (!SoundPlaying("FX_SCARY_OVERWHELM_4"))
            await Nested<ep1_music_control>().In();
    }

    async Chain Tick()
    {
        while (true)
        {
            var pause = Delay(
                RandomInt(1, 3) switch
                {
                    1 => 2,
                    2 => 6,
                    _ => 8,
                }
            );
            RoomStartDone();
            await pause;
            PlaySound("FX_CROW_TICTIC");
        }
    }

    async Chain Exit()
    {
        StopSound("FX_CROW_TICTIC");
        RoomExitDone();
    }
}
