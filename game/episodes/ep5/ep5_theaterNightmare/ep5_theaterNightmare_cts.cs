namespace Lantern.Graphs;

public sealed class ep5_theaterNightmare_cts : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In()
    {
        await ThinkInCutscene("Aqui ocurre una cutscene de pesadilla");
        Raise(Out);
    }
}
