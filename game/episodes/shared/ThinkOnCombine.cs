namespace Lantern.Graphs;

/// <summary>Things that do not go together, and a thought about it.</summary>
public abstract class ThinkOnCombine : Graph
{
    protected ThinkOnCombine([Names(Named.Thought)] string phrase, [Names(Named.Object)] params ReadOnlySpan<string> with)
    {
        foreach (var name in with)
            OnCombine(name, () => Think(phrase));
    }
}
