namespace Lantern.Graphs;

/// <summary>The floor before one of Varaza's shadows: black comes between the room and the white of the memory.</summary>
public abstract class VarazaShadowGraph : ShadowTalkGraph
{
    protected virtual void ChangeWays() { }

    protected override async Chain Meet()
    {
        await Approach();
        StopSound("AMB_VEIL_DOOR_LAYER_1", 2);
        await FadeOut(FadeOutDuration);
        EnableObject("black_bg");
        Vanish();
        ShowInventory(false);
        ChangeWays();
        SetFadeDuration(2);
        Graph.FadeColor(Color.White);
        LoadRoom(FlashbackToLoad, fadeOut: true);
    }
}
