namespace Lantern.Graphs;

public sealed class ep5_room_carriageWay : Graph
{
    public required SceneObject CarriageCutScene;

    public ep5_room_carriageWay() => OnRoom(async () => RoomAwakeDone(), Start, Exit);

    async Chain Start()
    {
        _ = FadeOut(0);
        _ = SetAnimatorState(CarriageCutScene, "Walks");
        PlaySound("SFX_HORSE_CARRIAGE", loop: true);
        await Delay(2);
        _ = FadeIn(3);
        _ = Music();
        CutsceneStart();
        ShowInventory(false);
        await Delay(6);
        await Reflect();
        await Delay(3);
        await DriveOff();
    }

    async Chain Music()
    {
        await Delay(3.5f);
        PlaySongInmediate("CARRIAGE", loop: true);
    }

    async Chain Reflect()
    {
        ShowInventory(true);
        await Think("CARRIAGE_WAY_TEXT_1");
        await Think("CARRIAGE_WAY_TEXT_2");
        await Think("CARRIAGE_WAY_TEXT_3");
        await Think("CARRIAGE_WAY_TEXT_4");
        ShowInventory(false);
    }

    async Chain DriveOff()
    {
        _ = Darken();
        StopSound("SFX_HORSE_CARRIAGE", 9.5f);
        await SetAnimatorState(CarriageCutScene, "LaunchCTS");
        await Delay(2);
        CutsceneEnd();
        LoadRoom("ep5_map", fadeOut: false);
    }

    async Chain Darken()
    {
        await Delay(5);
        await FadeOut(5.5f);
    }

    async Chain Exit()
    {
        PlaySong("SILENCE", loop: true);
        RoomExitDone();
    }
}
