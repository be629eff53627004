namespace Lantern.Graphs;

public sealed class ep5_zizuvuraznightmare : Graph
{
    public required SceneObject ZizuvurazSpawnPoint;
    public required SceneObject SinisterManSpawnPoint;

    public ep5_zizuvuraznightmare() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        await SpawnPlayer([ZizuvurazSpawnPoint], "Zizuvuraz", "zizuvuraz");
        await SpawnCharacter("NPC_SINISTERMAN", SinisterManSpawnPoint, out _);
        CutsceneStart();
        _ = FadeOut(0);
        PlaySong("SINISTERMAN_1", loop: true);
        await Delay(6);
        await ShowTitleUI("WAKENIGHT_TXT_1");
        CutsceneEnd();
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        RoomStartDone();
    }
}
