namespace Lantern.Graphs;

public sealed class ep8_room_schoolBackyard : Season2RoomGraph
{
    protected override async Chain Start()
    {
        RoomStartDone();
        PlaySound("AMB_SCHOOL_BACK", loop: true);
        PlaySound("SFX_WIND_2", loop: true);
    }

    protected override Chain Exit() => ExitStopping(1, "AMB_SCHOOL_BACK", "SFX_WIND_2");

    protected override async Chain Debug()
    {
        FlagBoolSet("RORO_SHADE_DONE", true);
        InventoryAddItem("INV_ROOT");
    }
}
