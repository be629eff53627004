namespace Lantern.Graphs;

/// <summary>A shadow behind the mirror: the way into its memory goes through black, and only then through white.</summary>
public abstract class MirrorShadowGraph : ShadowAreaGraph
{
    protected async Chain Approach()
    {
        PlaySound("SFX_SHADOW_2");
        await Delay(2);
        await MoveCharacter("", Cutscene_Waypoint);
    }

    protected async Chain GoDark()
    {
        ShowInventory(false);
        PlaySound("AMB_VEIL_DOOR_TRIGGER_1");
        FadeColor(Color.Black);
        await FadeOut(3);
        StopSound("AMB_VEIL_DOOR_LAYER_1", 2);
        EnableObject("black_bg");
        ShowInventory(false);
        await Delay(2);
        RemoveShadow();
        SetFadeDuration(2);
        FadeColor(Color.White);
        CutsceneEnd();
    }
}
