namespace Lantern.Graphs;

public sealed class ep8_room_dForest3 : ForestRoomGraph
{
    protected override async Chain Start()
    {
        PlaySound("SFX_WIND_FOREST", loop: true);
        LightTheWay();
        await ArriveAt(FlagBoolCheck("FROM_DOOR4") ? "sp_door4" : "sp_door2");
        RoomStartDone();
    }
}
