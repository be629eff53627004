namespace Lantern.Graphs;

/// <summary>A dream: while a voice sets the scene, one gauze after another comes down before a small bed.</summary>
public sealed class ep4_room_veil : Graph
{
    public required SceneObject ep4_camera;
    public System.Numerics.Vector3 Camera_Position = new(0, -2.02f, 0);

    public ep4_room_veil()
    {
        OnRoom(Awake, Start, ExitAtOnce);
        OnCustomEvent("CUTSCENE_VEIL", Begin);
        OnCustomEvent("CAMERA_DOWN", LookDown);
        OnCustomEvent("VEIL2_SHOW", () => LetDown("Veil2"));
        OnCustomEvent("VEIL3_SHOW", () => LetDown("Veil3", "FX_HEARTBEAT"));
        OnCustomEvent("VEIL4_SHOW", () => LetDown("Veil4", "FX_HEARTBEAT"));
        OnCustomEvent("VEIL5_SHOW", () => LetDown("Veil5", "FX_HEARTBEAT_LOOP", loop: true));
        OnCustomEvent("FINISH_VEIL_CUTSCENE", Finish);
    }

    async Chain Awake()
    {
        CameraFollowObject(ep4_camera, inmediate: true);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        await FadeOut(0);
        SendCustomEvent("CUTSCENE_VEIL");
        RoomStartDone();
    }

    async Chain Begin()
    {
        CutsceneStart();
        await Delay(1);
        PlaySong("MUSIC_VEIL", loop: true);
        await FadeIn(3);
        await Delay(2.25f);
        _ = PlayDialog("ep4_veil");
    }

    async Chain LookDown()
    {
        ep4_camera.Position = Camera_Position;
        await KeepSilent(6);
    }

    async Chain LetDown([Names(Named.Here), Names(Named.Shown)] string veil, [Names(Named.Sound)] string? heart = null, bool loop = false)
    {
        EnableObject(veil);
        if (heart != null)
            PlaySound(heart, loop: loop);
        await KeepSilent(3);
    }

    async Chain KeepSilent(float seconds)
    {
        ShowDialogueFrame(false);
        await Delay(seconds);
        ShowDialogueFrame(true);
        DialogResume();
    }

    async Chain Finish()
    {
        StopSong(1);
        ShowDialogueFrame(false);
        await Delay(.5f);
        await FadeOut(.5f);
        _ = SetAnimatorState("GFX_LANTERN_AFTERWARDS", "Beats");
        await Delay(3);
        StopSound("FX_HEARTBEAT_LOOP", 1);
        CutsceneEnd();
        LoadRoom("ep4_train", fadeOut: false);
    }
}
