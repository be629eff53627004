namespace Lantern.Graphs;

/// <summary>The crossing, seen from afar. The camera's journey ends it.</summary>
public sealed class ep7_room_arrival : Graph
{
    public required SceneObject Camera;

    public ep7_room_arrival()
    {
        OnRoom(AwakeInTheDark, Start, () => ExitStopping(.5f, "AMB_MAP"), onOwnObject: true);
        OnCustomEvent("fadeout", ShowTitle);
    }

    async Chain Start()
    {
        HideMouse();
        ShowInventory(false);
        await Delay(2);
        PlaySound("AMB_MAP", loop: true);
        await Delay(3);
        await FadeIn(1);
        CutsceneStart();
        await Delay(5);
        await Think("ARRIVAL_THINK");
        ShowInventory(false);
        await Delay(3);
        _ = SetAnimatorState(Camera, "Travelling");
        RoomStartDone();
    }

    async Chain ShowTitle()
    {
        await FadeOut(2);
        await Delay(2);
        StopSong(2);
        await ShowTitleUI("CHAPTER_TITLE");
        await Delay(2);
        LoadRoom("ep7_quay", fadeOut: false);
    }
}
