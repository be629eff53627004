namespace Lantern.Graphs;

/// <summary>He will not go back.</summary>
public sealed class ep7_passage_blocked_door : Graph
{
    public ep7_passage_blocked_door() => OnDoorOpen(() => ThinkInCutscene("CANT_GO_BACK"));
}
