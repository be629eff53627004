namespace Lantern.Graphs;

/// <summary>The view rises to the house, and gives way to the chapter card.</summary>
public sealed class ep4_room_entrance : Graph
{
    public required SceneObject ep4_camera;

    public ep4_room_entrance()
    {
        OnRoom(async () => RoomAwakeDone(), Start, ExitAtOnce);
        OnCustomEvent("ENTRANCE_CUTSCENE", Arrive);
        OnCustomEvent("TRANSLATE_TEXTS", ShowTitle);
    }

    async Chain Start()
    {
        ShowInventory(false);
        SendCustomEvent("ENTRANCE_CUTSCENE");
        RoomStartDone();
    }

    async Chain Arrive()
    {
        CutsceneStart();
        PlaySound("FX_ENTRANCE");
        await Delay(3);
        CameraFollowObject(ep4_camera, inmediate: true);
        ep4_camera.Position = new(0, 3.21f, 0);
        await Delay(.5f);
        // the house has only just come into view
        await Delay(2.5f);
        await FadeOut(3);
        await Delay(1);
        SendCustomEvent("TRANSLATE_TEXTS", toAll: true);
        await WaitForClick();
        LoadRoom("ep4_forest", fadeOut: true);
    }

    async Chain ShowTitle()
    {
        EnableObject("blackscreen");
        _ = FadeIn(1);
        ShowChapterTitle();
    }
}
