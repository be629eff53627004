namespace Lantern.Graphs;

public sealed class ep8_forest_mark : CloseLookGraph
{
    public required SceneObject Mark_Firstperson;

    public ep8_forest_mark() => OnInspect(Inspect);

    Chain Inspect() => LookUntilTap(Mark_Firstperson);
}
