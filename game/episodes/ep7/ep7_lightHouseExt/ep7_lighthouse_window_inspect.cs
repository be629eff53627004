namespace Lantern.Graphs;

/// <summary>The keeper's window, before and after he has met him.</summary>
public sealed class ep7_lighthouse_window_inspect : Graph
{
    public ep7_lighthouse_window_inspect() => OnInspect(Look);

    async Chain Look()
    {
        CutsceneStart();
        LookAtObject(Self);
        await Think(FlagBoolGet("KEEPER_TALKED") ? "LIGHTHOUSEKEEPER_INSPECT_2" : "LIGHTHOUSEKEEPER_INSPECT");
        CutsceneEnd();
        InspectDone();
    }
}
