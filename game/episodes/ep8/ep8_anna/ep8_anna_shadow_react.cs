namespace Lantern.Graphs;

public sealed class ep8_anna_shadow_react : AnnaMemoryGraph
{
    public ep8_anna_shadow_react() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        await Remember(fade: 3);
    }
}
