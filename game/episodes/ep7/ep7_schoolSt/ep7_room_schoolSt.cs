namespace Lantern.Graphs;

public sealed class ep7_room_schoolSt : Season2RoomGraph
{
    protected override void Arrange() => FlagBoolSet("TOWN_VISITED", true);

    protected override async Chain Start()
    {
        RoomStartDone();
        PlaySound("AMB_VILLAGE", loop: true);
        PlaySound("SFX_GRASS_SOFT_WIND", loop: true);
    }

    protected override Chain Exit() => ExitStopping(0, "AMB_VILLAGE", "SFX_GRASS_SOFT_WIND");
}
