namespace Lantern.Graphs;

public sealed class ep8_room_coldOpen2 : TitleCardGraph
{
    public required SceneObject SpawnPoint;
    public required SceneObject Ambient;

    public ep8_room_coldOpen2() => OnRoom(Awake, Start, Exit);

    Chain Awake() => AwakeWith([SpawnPoint], "Rirevezer", "rirevezer-ColdOpen");

    async Chain Start()
    {
        ShowInventory(false);
        _ = FadeInQEVAudio(Ambient, 3);
        await SetAnimatorState("GFX_blackscreen_coldOpen", "BlackscreenShow");
        await Delay(2);
        await TitleCard("RirevezerUI", "COLD_OPEN_TITLE_1");
        await SetAnimatorState("GFX_blackscreen_coldOpen", "BlackscreenHiding");
        RoomStartDone();
    }

    async Chain Exit()
    {
        await FadeOutQEVAudio(Ambient, .3f);
        RoomExitDone();
    }
}
