namespace Lantern.Graphs;

public sealed class ep5_room_opiumDen : Ep5RoomGraph
{
    public required SceneObject SP_DeafMute;

    protected override async Chain Arrange() => await SpawnCharacter("NPC_DEAF-MUTE", SP_DeafMute, out _);

    protected override async Chain Start()
    {
        PlaySong("OPIUMDEN_SONG", true);
        if (!FlagBoolCheck("OPIUMWIFE_AFTER_DIALOG"))
            SendCustomEvent("START_FT_OPIUMWIFE", toAll: true);
        RoomStartDone();
    }

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_PHOTO");
        InventoryAddItem("INV_PENDANT");
    }
}
