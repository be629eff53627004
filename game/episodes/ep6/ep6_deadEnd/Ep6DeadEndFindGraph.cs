namespace Lantern.Graphs;

/// <summary>A look that the story remembers.</summary>
public abstract class Ep6DeadEndFindGraph : Graph
{
    public required SceneObject Look_At;

    protected async Chain Examine([Names(Named.Thought)] string phrase)
    {
        CharacterLookAt("", Look_At);
        FlagBoolSet("FURTHER_INVESTIGATION", true);
        await ThinkInCutscene(phrase);
        InspectDone();
    }
}
