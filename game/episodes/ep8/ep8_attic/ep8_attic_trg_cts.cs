namespace Lantern.Graphs;

/// <summary>The playwright's show: four acts, which his talk calls up one by one, and then what they were hiding.</summary>
public sealed class ep8_attic_trg_cts : AtticMemoryGraph
{
    public required SceneObject PLAYWRIGHT_BG;
    public required SceneObject PLAYWRIGHT_BG_2;
    public required SceneObject PLAYWRIGHT_BG_3;
    public required SceneObject PLAYWRIGHT_BG_4;
    public required SceneObject PLAYWRIGHT_ACT;
    public required SceneObject PLAYWRIGHT_ACT_2;
    public required SceneObject PLAYWRIGHT_ACT_3;
    public required SceneObject PLAYWRIGHT_ACT_4;
    public required SceneObject POINT_LIGHT;
    public required SceneObject POINT_LIGHT_2;
    public required SceneObject POINT_LIGHT_3;
    public required SceneObject POINT_LIGHT_4;
    public required SceneObject blackmatte;
    public required SceneObject WalkmapObstacle;
    public required SceneObject Zavavir_Shadow;
    public required SceneObject Zavavir_Interactive;
    public float Pause_in_black = 3;
    public float FadeOutDuration = 5;

    public ep8_attic_trg_cts()
    {
        OnTriggerOnce(Open);
        OnCustomEvent("ACTIVATE_PLAYWRIGHT_2", () => ChangeTo(PLAYWRIGHT_BG_2!, PLAYWRIGHT_ACT_2!, POINT_LIGHT_2!));
        OnCustomEvent("ACTIVATE_PLAYWRIGHT_3", () => ChangeTo(PLAYWRIGHT_BG_3!, PLAYWRIGHT_ACT_3!, POINT_LIGHT_3!));
        OnCustomEvent("ACTIVATE_PLAYWRIGHT_4", () => ChangeTo(PLAYWRIGHT_BG_4!, PLAYWRIGHT_ACT_4!, POINT_LIGHT_4!));
        OnCustomEvent("ACTIVATE_FULL_ROOM", ShowFullRoom);
    }

    /// <summary>Flat, figure and lamp of the act that is on.</summary>
    SceneObject[] lit = [];

    async Chain Open()
    {
        AbortMovement();
        CharacterLookAt("", PLAYWRIGHT_ACT);
        DisableObject(blackmatte);
        Light(PLAYWRIGHT_BG, PLAYWRIGHT_ACT, POINT_LIGHT);
    }

    async Chain ChangeTo([Names(Named.Shown)] SceneObject flat, [Names(Named.Shown)] SceneObject figure, [Names(Named.Shown)] SceneObject lamp)
    {
        await Delay(1);
        Strike();
        Light(flat, figure, lamp);
        await Delay(.3f);
        CharacterLookAt("", figure);
        DialogResume();
        ShowInventory(false);
    }

    void Light([Names(Named.Shown)] SceneObject flat, [Names(Named.Shown)] SceneObject figure, [Names(Named.Shown)] SceneObject lamp)
    {
        lit = [flat, figure, lamp];
        foreach (var part in lit)
            EnableObject(part);
        PlaySound("SFX_LIGHTS_ON");
    }

    void Strike()
    {
        foreach (var part in lit)
            DisableObject(part);
    }

    async Chain ShowFullRoom()
    {
        await Delay(1);
        Strike();
        EnableObject(blackmatte);
        ToggleComponent<PathObstacle>(WalkmapObstacle, true);
        CutsceneStart();
        DialogResume();
        ShowInventory(false);
        // the end of the talk has given control back
        CutsceneStart();
        await Delay(1);
        PlaySound("SFX_ZAVAVIR_HANGS");
        await Delay(1);
        await MeetShadow();
    }

    async Chain MeetShadow()
    {
        EnableObject(Zavavir_Shadow);
        EnableObject("GFX_ZAVAVIR_SHOES");
        DisableObject(blackmatte);
        EnableObject(Zavavir_Interactive);
        await Delay(.3f);
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        await Delay(3.5f);
        await Think("SHADOW_INSPECT_1");
        await Think("SHADOW_INSPECT_2");
        ShowInventory(false);
        PlaySound("AMB_VEIL_DOOR_TRIGGER_1");
        StopSound("AMB_VEIL_DOOR_LAYER_1", 2);
        FadeColor(Color.Black);
        await FadeOut(FadeOutDuration);
        EnableObject("black_bg");
        ShowInventory(false);
        await Delay(Pause_in_black);
        Remember();
    }
}
