namespace Lantern.Graphs;

public sealed class ep5_recreationWard_fake_door : Graph
{
    public required SceneObject Floating_Text_Object;
    public required SceneObject Way_Point;

    public ep5_recreationWard_fake_door() => OnDoorLocked(() => Nested<ep5_recreationWard_fake_door_cts>().In(Floating_Text_Object, Way_Point));
}
