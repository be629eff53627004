namespace Lantern.Graphs;

public sealed class ep5_darkstreet_trigger_to_opiumDen : Graph
{
    public required SceneObject Way_Point;

    public ep5_darkstreet_trigger_to_opiumDen() => OnTrigger(enter: _ => Nested<ep5_darkstreet_cts_to_opiumDen_first_time>().In(Way_Point));
}
