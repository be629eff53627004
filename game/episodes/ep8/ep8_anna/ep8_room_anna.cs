namespace Lantern.Graphs;

public sealed class ep8_room_anna : Graph
{
    public ep8_room_anna() => OnRoom(async () => RoomAwakeDone(), Weep, () => ExitStopping(1, "SFX_ANNA_CRY"));

    async Chain Weep()
    {
        ShowInventory(false);
        RoomStartDone();
        PlaySound("SFX_ANNA_CRY", loop: true);
    }
}
