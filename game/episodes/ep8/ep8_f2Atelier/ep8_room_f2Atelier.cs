namespace Lantern.Graphs;

/// <summary>Roro cuts scenery for Rirevezer, and learns what the play is for.</summary>
public sealed class ep8_room_f2Atelier : Graph
{
    public required SceneObject FULL_IMAGE;

    public ep8_room_f2Atelier()
    {
        OnRoom(Awake, Play, ExitAtOnce);
        OnCustomEvent("RORO_RIREVEZER_EVENT_1", LookUp);
        OnCustomEvent("RORO_RIREVEZER_EVENT_2", TurnAway);
    }

    async Chain Awake()
    {
        SetFadeDuration(1e8f);
        RoomAwakeDone();
    }

    async Chain Play()
    {
        ShowInventory(false);
        CutsceneStart();
        PlaySound("AMB_HOUSE", loop: true);
        await Delay(3);
        FadeColor(Color.White);
        await FadeIn(3);
        await Delay(3);
        await PlayDialog("ep8_roro_rirevezer");
        ShowInventory(false);
        await Delay(3);
        _ = FadeOut(3);
        StopSound("AMB_HOUSE", 3);
        await Delay(5);
        CutsceneEnd();
        LoadRoom("ep8_school", false);
    }

    async Chain LookUp()
    {
        ShowDialogueFrame(false);
        DisableObject(FULL_IMAGE);
        DisableObject("GFX_ATELIER_SAW");
        await Delay(3);
        DialogResume();
    }

    async Chain TurnAway()
    {
        ShowDialogueFrame(false);
        await Delay(1.5f);
        await SetAnimatorState("GFX_RIREVEZER", "Idle-right");
        await Delay(.5f);
        DialogResume();
    }
}
