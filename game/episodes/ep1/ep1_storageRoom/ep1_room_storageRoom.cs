namespace Lantern.Graphs;

/// <summary>The storage room; something walks on the roof, and stops, and walks.</summary>
public sealed class ep1_room_storageRoom : Ep1RoomGraph
{
    static readonly float[] Pauses = [2, 6, 8];

    public required List<SceneObject> Spawnpoints;

    public ep1_room_storageRoom() => OnRoom(Awake, Start, Exit, GiveDebugItems);

    Chain Awake() => AwakeWithVaraza(Spawnpoints);

    async Chain Start()
    {
        _ = Tick();
        if (!SoundPlaying("FX_SCARY_OVERWHELM_4"))
            await PlayMusic();
    }

    async Chain Tick()
    {
        while (true)
        {
            var randomDelay = RandomInt(1, 3);
            var pause = Delay(Pauses[randomDelay - 1]);
            RoomStartDone();
            await pause;
            PlaySound("FX_CROW_TICTIC");
        }
    }

    static Chain Exit() => ExitStopping(0, "FX_CROW_TICTIC");
}
