namespace Lantern.Graphs;

/// <summary>Once lit, the cooker is heard at every visit.</summary>
public sealed class ep6_room_Kitchen : Season2RoomGraph
{
    protected override async Chain Start()
    {
        StopSound("AMB_EXTERIOR_HOUSE", .5f);
        PlaySound("AMB_INTERIOR_HOUSE", loop: true);
        if (FlagBoolCheck("LIGHT_COOKER"))
            PlaySound("SFX_COOKER", loop: true);
        RoomStartDone();
    }

    protected override async Chain Exit()
    {
        StopSound("AMB_INTERIOR_HOUSE", 1);
        StopSound("SFX_COOKER", 1);
        RoomExitDone();
    }

    protected override async Chain Debug() => InventoryAddItem("INV_LETTER");
}
