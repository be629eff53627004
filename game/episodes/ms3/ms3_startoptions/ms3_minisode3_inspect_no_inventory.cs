namespace Lantern.Graphs;

/// <summary>One line about a thing, in a room without the bar.</summary>
public sealed class ms3_minisode3_inspect_no_inventory : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string PHRASE = "";

    public ms3_minisode3_inspect_no_inventory() => OnInspect(Inspect);

    async Chain Inspect()
    {
        await ThinkInCutscene(PHRASE);
        ShowInventory(false);
        InvInspectDone();
    }
}
