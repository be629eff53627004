namespace Lantern.Graphs;

/// <summary>Before and behind the house. The first visit is a scene that leads on by itself.</summary>
public abstract class ManorYardGraph : Graph
{
    public required List<SceneObject> SpawnPoints;

    protected ManorYardGraph() => OnRoom(Awake, Start, () => ExitStopping(.5f, "AMB_EXTERIOR_HOUSE"), Debug);

    protected abstract Chain Awake();
    protected abstract Chain Start();

    protected virtual async Chain Debug() { }

    /// <summary>Back from the town, the house is silent until he has been in the kitchen.</summary>
    protected void ResumeMusic()
    {
        if (!FlagBoolCheck("RIZADAVU_GET_ILL") || FlagBoolCheck("EP6_MUSIC_RIZADAVU_ILL"))
            Nested<default_resume_music_mansion>().In();
    }
}
