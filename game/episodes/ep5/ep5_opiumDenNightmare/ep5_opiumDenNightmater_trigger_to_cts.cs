namespace Lantern.Graphs;

public sealed class ep5_opiumDenNightmater_trigger_to_cts : Graph
{
    public required SceneObject Way_Point_1;
    public required SceneObject Way_Point_2;
    public required SceneObject Background_Theater;
    public required SceneObject Way_Point_Vulture_1;
    public required SceneObject Way_Point_Vulture_2;
    public required SceneObject Way_Point_Snake_1;
    public required SceneObject Way_Point_Snake_2;
    public required SceneObject Spawn_Point_Wolf;
    public required SceneObject Way_Point_Wolf_1;
    public required SceneObject Way_Point_Wolf_2;
    public required SceneObject Way_Point_Wolf_3;

    public ep5_opiumDenNightmater_trigger_to_cts() => OnTriggerOnce(Watch);

    async Chain Watch()
    {
        await Nested<ep5_opiumDenNightmare_CTS_to_theater>()
            .In(
                Way_Point_Vulture_2,
                Way_Point_1,
                Way_Point_2,
                Background_Theater,
                Way_Point_Vulture_1,
                Way_Point_Snake_1,
                Spawn_Point_Wolf,
                Way_Point_Wolf_1,
                Way_Point_Wolf_2,
                Way_Point_Snake_2,
                Way_Point_Wolf_3
            );
        await Delay(2);
        LoadRoom("ep5_escapeTheRoom", false);
    }
}
