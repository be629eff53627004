namespace Lantern.Graphs;

public sealed class ep5_room_coldOpening : Graph
{
    public required List<SceneObject> Spawn_Points;

    public ep5_room_coldOpening() => OnRoom(Awake, Start, ExitAtOnce);

    async Chain Awake()
    {
        await SpawnPlayer(Spawn_Points, "Vezir", "Vezir");
        FlagNumberSet("COLD_OPEN_SHOW_TITLE_ORDER", 0);
        SetFadeDuration(9999);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        for (var stage = 0; stage < 4; stage++)
            StatBoolSet($"MIRROR_INSPECT_STATE{stage}", false);
        _ = FadeOut(0);
        PlaySound("AMB_COLDOPENING", loop: true);
        ShowInventory(false);
        CutsceneStart();
        await Delay(3);
        await ShowTitleUI("COLDOPEN_SHOWPAPER0");
        await FadeIn(3);
        CutsceneEnd();
        RoomStartDone();
    }
}
