namespace Lantern.Graphs;

public sealed class ep8_room_dForest2 : ForestRoomGraph
{
    protected override void Arrange()
    {
        // games saved before he took it along with him still have it
        if (FlagBoolCheck("CLEARING_PATH_OPEN"))
            DisableObject("CMB_PLAYW_FOREST");
    }

    protected override async Chain Start()
    {
        PlaySound("SFX_WIND_FOREST", loop: true);
        LightTheWay();
        await ArriveAt(FlagBoolCheck("FROM_DOOR3") ? "sp_door3" : "sp_door1");
        RoomStartDone();
    }
}
