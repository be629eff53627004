namespace Lantern.Graphs;

/// <summary>Roro is made to promise.</summary>
public sealed class ep8_f2LivingRoom : Graph
{
    public ep8_f2LivingRoom()
    {
        OnRoom(Awake, Play, ExitAtOnce);
        OnCustomEvent("FATHERS_SHADOW_KNEELS", Kneel);
    }

    async Chain Kneel()
    {
        await SetAnimatorState("GFX_FATHERS_SHADOW", "Kneels");
        DialogResume();
    }

    async Chain Awake()
    {
        FadeColor(Color.White);
        SetFadeDuration(9999999);
        RoomAwakeDone();
    }

    async Chain Play()
    {
        ShowInventory(false);
        CutsceneStart();
        PlaySound("AMB_FIREPLACE", loop: true);
        await Delay(3);
        await FadeIn(3);
        await PlayDialog("ep8_roro_rirevezer2");
        ShowInventory(false);
        await Delay(2);
        StopSound("AMB_FIREPLACE", 2);
        await FadeOut(3);
        _ = SetAnimatorState("GFX_WHITE_CROWS", "Pass");
        await Delay(4);
        LoadRoom("ep8_schoolMirror", false);
    }
}
