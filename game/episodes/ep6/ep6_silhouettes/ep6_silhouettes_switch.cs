namespace Lantern.Graphs;

/// <summary>It falls back unless the pictures hang right; then the cutscene is the room's to end.</summary>
public sealed class ep6_silhouettes_switch : Graph
{
    public ep6_silhouettes_switch() => OnReact(Pull);

    async Chain Pull()
    {
        CutsceneStart();
        PlaySound("SWITCH_TO_ACTIVE");
        await SetState("GFX_SWITCH", "active");
        SendCustomEvent("CHECK_SOLVED", toAll: true);
        await Delay(1);
        if (FlagBoolCheck("SILHOUETTES_SOLVED"))
            return;
        PlaySound("SWITCH_WRONG");
        await SetState("GFX_SWITCH", "normal");
        CutsceneEnd();
        ReactDone();
    }
}
