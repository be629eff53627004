namespace Lantern.Graphs;

public sealed class ep8_room_theatreGallery : Season2RoomGraph
{
    protected override async Chain Start()
    {
        KeepLooping("AMB_VEIL_DOOR_LAYER_1");
        KeepLooping("SFX_WIND_1");
        if (Once("THEATRE_FIRSTIME_"))
        {
            CutsceneStart();
            await Delay(2.5f);
            await Think("THEATRE_FIRST_TIME");
            CutsceneEnd();
        }
        RoomStartDone();
    }

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_MASKPIECE1");
        InventoryAddItem("INV_MASKPIECE2");
        InventoryAddItem("INV_MASKPIECE3");
    }
}
