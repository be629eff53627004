namespace Lantern.Graphs;

/// <summary>Roro's first shadow is under a desk; the doctor gets down to its height.</summary>
public sealed class ep8_school_shadow_trigger : ShadowAreaGraph
{
    protected override async Chain Meet()
    {
        ShowInventory(false);
        StopSound("AMB_VEIL_DOOR_LAYER_1", .3f);
        PlaySound("SFX_SHADOW_2");
        await Delay(3);
        await Think("SHADOW_INSPECT_1");
        ShowInventory(false);
        await MoveCharacter("", Cutscene_Waypoint);
        await PlayCharacterAnimation("", Crouch, Orientation.UpRight);
        await Delay(.8f);
        await Think("SHADOW_INSPECT_2");
        PlaySound("AMB_VEIL_DOOR_TRIGGER_1");
        ShowInventory(false);
        FadeColor(Color.White);
        await FadeOut(3);
        await Delay(2);
        RemoveShadow();
        CutsceneEnd();
        FlagBoolSet("RORO_SHADE_DONE", true);
        LoadRoom("ep8_f2Atelier", false);
    }
}
