namespace Lantern.Graphs;

public sealed class ep5_darkstreet_trigger_sinisterman : Graph
{
    public required SceneObject Way_Point_1;
    public required SceneObject Way_Point_2;

    public ep5_darkstreet_trigger_sinisterman() => OnTrigger(enter: _ => Nested<ep5_darkstreet_cts_sinisterman1>().In(Way_Point_1, Way_Point_2));
}
