namespace Lantern.Graphs;

/// <summary>The keeper is deaf, and answers what is held out to him with his hands.</summary>
public sealed class ep7_shown_to_keeper : Graph
{
    public required string Gesture;

    [Names(Named.Thought, Needed = true)]
    public string Thought = "";

    public ep7_shown_to_keeper() => OnCombine("CMB_KEEPER", Answer);

    Chain Answer()
    {
        _ = SetAnimatorState("GFX_KEEPER", Gesture);
        return ThinkInCutscene(Thought);
    }
}
