namespace Lantern.Graphs;

/// <summary>A look round the last room; two of them, and the notes, do as well as the rattled door.</summary>
public sealed class ep6_maze_inspect_activating_look_back : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string THINK = "";
    public string FLAG = "";
    public required SceneObject Trigger_look_back;

    public ep6_maze_inspect_activating_look_back() => OnInspect(Look);

    async Chain Look()
    {
        await ThinkInCutscene(THINK);
        FlagBoolSet(FLAG, true);
        EnableObject(Trigger_look_back);
        InspectDone();
    }
}
