namespace Lantern.Graphs;

/// <summary>He reaches for something, and only says why it is no use.</summary>
public abstract class ThinkOnReact : Graph
{
    protected ThinkOnReact([Names(Named.Thought)] params string[] phrases) => OnReact(() => React(phrases));

    async Chain React(string[] phrases)
    {
        await ThinkInCutscene(phrases);
        ReactDone();
    }
}
