namespace Lantern.Graphs;

/// <summary>The birds are never quiet until the right two are covered.</summary>
public sealed class ep6_room_birdsRoom : ManorRoomGraph
{
    static readonly (int Cage, float Offset)[] restless = [(1, .1f), (2, .5f), (3, .3f), (4, .7f), (7, 1), (8, 0), (9, 0)];

    protected override void Arrange()
    {
        if (Once("JAILBILRD7_COVERED"))
            _ = SetState("GFX_JAILBIRD7", "Covered");
        if (FlagBoolCheck("BIRDS_CTS_DONE"))
            return;
        foreach (var (cage, offset) in restless)
            _ = SetAnimatorState("birdJail" + cage, "BirdJail", offset);
    }

    protected override async Chain Start()
    {
        FlagBoolSet("BIRDSROOM_ENTER", true);
        FlagBoolSet("BIRDSROOM_EXIT", false);
        RoomStartDone();
        StopSound("AMB_INTERIOR_HOUSE", 1);
        if (!FlagBoolCheck("BIRDS_CTS_DONE"))
            PlaySound("AMB_BIRDS_ROOM", loop: true);
        HushMusic();
    }

    protected override async Chain Exit()
    {
        FlagBoolSet("BIRDSROOM_EXIT", true);
        FlagBoolSet("BIRDSROOM_ENTER", false);
        StopSound("AMB_BIRDS_ROOM");
        RoomExitDone();
    }

    protected override async Chain Debug() => InventoryAddItem("INV_BIRDSBOOK");
}
