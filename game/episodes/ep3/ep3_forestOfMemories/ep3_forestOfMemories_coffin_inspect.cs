namespace Lantern.Graphs;

/// <summary>He looks at the bed that is made for him; asked once more, he goes to it.</summary>
public sealed class ep3_forestOfMemories_coffin_inspect : Graph
{
    public ep3_forestOfMemories_coffin_inspect() => OnInspect(Look);

    async Chain Look()
    {
        if (Once("FOREST_COFFIN_SEEN"))
            await ThinkInCutscene("FOREST_COFFIN_DESC");
        else
            _ = MoveCharacter("", FindObject("wp_forest_coffin"));
        InspectDone();
    }
}
