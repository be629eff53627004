/*
 * Brings the player in as Zavavir with the fade colour set to white, then changes the ambience and
 * fades in within a cutscene. The start is reported done after the fade has finished.
 */
namespace Lantern.Graphs;

public sealed class ep8_room_m1Office : Graph
{
    public required List<SceneObject> SpawnPoints;
    public float Fade_in_duration = 5;

    public ep8_room_m1Office() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        await SpawnPlayer(SpawnPoints, "Zavavir", "zavavir");
        FadeColor(Color.White);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        PlaySound("AMB_ZAVAVIRS", loop: true);
        StopSound("AMB_VEIL_DOOR_LAYER_1", 3);
        StopSound("SFX_DEVIL_BREATH", 3);
        await FadeIn(Fade_in_duration);
        CutsceneEnd();
        RoomStartDone();
    }
}
