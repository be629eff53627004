namespace Lantern.Graphs;

/// <summary>He wakes on a strange bed, with empty pockets.</summary>
public sealed class ep5_room_escapeTheRoom : Graph
{
    public required SceneObject SpawnPoint;

    [Names(Named.Here)]
    public List<string> GetableObjectsList = [];

    public ep5_room_escapeTheRoom() => OnRoom(Awake, Start, () => ExitStopping(.5f, "FX_BREATHING_RATHOLE"));

    async Chain Awake()
    {
        await HideTaken(GetableObjectsList);
        InventoryRemoveAllItems();
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySong("SINISTERMAN_1", true);
        CutsceneStart();
        ShowInventory(false);
        await ComeRound();
        await SetAnimatorState("FAKE_ZIZUVURAZ_BED", "GetsUp");
        MakeInvisible("FAKE_ZIZUVURAZ_BED");
        await SpawnPlayer([SpawnPoint], "Zizuvuraz", "zizuvuraz");
        ShowInventory(true);
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain ComeRound()
    {
        await FadeOut(0);
        await Delay(2);
        await FadeIn(5);
        await Delay(2);
        await SetState("FAKE_ZIZUVURAZ_BED", "Awaken");
        await Delay(2);
        await Think("WHERE AM I");
        ShowInventory(false);
        await Delay(2);
    }
}
