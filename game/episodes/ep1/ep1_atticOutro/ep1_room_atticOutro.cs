namespace Lantern.Graphs;

/// <summary>He walks in, and he is expected.</summary>
public sealed class ep1_room_atticOutro : Ep1RoomGraph
{
    public required List<SceneObject> Spawnpoints;
    public required SceneObject wp_initial;

    public ep1_room_atticOutro() => OnRoom(Awake, Start, async () => RoomExitDone(), GiveDebugItems);

    async Chain Awake()
    {
        StopSong(0.1f);
        await SpawnPlayer(Spawnpoints, "Varaza", "varaza");
        RoomAwakeDone();
    }

    async Chain Start()
    {
        CutsceneStart();
        PlaySong("MUSIC_SUICIDE", loop: true);
        await MoveCharacter("Varaza", wp_initial);
        CharacterLookAtDirection("Varaza", Right);
        await Think("SCENE_INTRO_SAY");
        CutsceneEnd();
        RoomStartDone();
    }
}
