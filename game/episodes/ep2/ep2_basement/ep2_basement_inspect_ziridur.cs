namespace Lantern.Graphs;

/// <summary>Dead by himself, waiting, or dead with help.</summary>
public sealed class ep2_basement_inspect_ziridur : Graph
{
    public ep2_basement_inspect_ziridur() => OnInspect(LookAtHim);

    Chain LookAtHim()
    {
        if (!FlagBoolCheck("THE_GOOD_DOCTOR"))
            return ThinkInCutscene("FAKE_ZIRIDUR_DEAD_DESC");
        return ThinkInCutscene(FlagBoolCheck("ZIRIDUR_EUTHANIZED") ? "FAKE_ZIRIDUR_DEAD_HELPED_DESC" : "FAKE_ZIRIDUR_ALIVE_DESC");
    }
}
