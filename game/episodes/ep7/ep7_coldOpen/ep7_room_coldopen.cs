namespace Lantern.Graphs;

/// <summary>Forty years ago, under the stage.</summary>
public sealed class ep7_room_coldopen : Graph
{
    public required List<SceneObject> SpawnPoints;

    public ep7_room_coldopen() => OnRoom(Awake, Start, Exit);

    Chain Awake() => AwakeWith(SpawnPoints, "Roro", "roro");

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        await FadeOut(0);
        PlaySound("AMB_COLDOPEN", loop: true);
        await Delay(3);
        await ShowTitleUI("COLDOPEN_SENTENCE1");
        await FadeIn(1);
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain Exit()
    {
        StopSound("AMB_COLDOPEN", 1.5f);
        StopSound("AMB_COLDOPEN_PHASE_2", 1.5f);
        await Delay(2);
        RoomExitDone();
    }
}
