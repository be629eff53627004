namespace Lantern.Graphs;

/// <summary>The crow in his bag, as long as it lives and after.</summary>
public sealed class ep1_inspect_dead_crow : Graph
{
    public ep1_inspect_dead_crow() => OnInvInspect(Look);

    async Chain Look()
    {
        if (FlagBoolCheck("CROW_EUTHANIZED"))
            await ThinkInCutscene("CROW_DESC_DEAD");
        else
            await ThinkInCutscene("CROW_DESC");
        InvInspectDone();
    }
}
