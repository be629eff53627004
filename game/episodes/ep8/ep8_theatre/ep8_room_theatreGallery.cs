namespace Lantern.Graphs;

public sealed class ep8_room_theatreGallery : BackstageGraph
{
    protected override async Chain Start()
    {
        KeepPlaying("AMB_VEIL_DOOR_LAYER_1");
        KeepPlaying("SFX_WIND_1");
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
