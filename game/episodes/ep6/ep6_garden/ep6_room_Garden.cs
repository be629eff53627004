namespace Lantern.Graphs;

/// <summary>The statues stand as the levers do; once the fifth has let go, her jar lies broken.</summary>
public sealed class ep6_room_Garden : ManorRoomGraph
{
    protected override void Arrange()
    {
        Nested<ep6_switchs_default>().In();
        var solved = Nested<ep6_check_switchs>()
            .In("GFX_GARDEN_STATUE1", "GFX_GARDEN_STATUE2", "GFX_GARDEN_STATUE3", "GFX_GARDEN_STATUE4", "GFX_GARDEN_STATUE5");
        if (!solved || !Once("STATUES_SOLVED_GARDEN_LOGIC"))
            return;
        EnableObjects("INT_COMPASS", "broken_vessel", "GFX_COMPASS");
        _ = SetState("STATUE_CLOSE_LOOK", "without_jar");
    }

    protected override async Chain Start()
    {
        StopSound("AMB_EXTERIOR_HOUSE", .5f);
        PlaySound("AMB_FOREST", loop: true);
        RoomStartDone();
        HushMusic();
    }

    protected override Chain Exit() => ExitStopping(0, "AMB_FOREST");

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_LETTER");
        EnableObjects("INT_COMPASS", "broken_vessel", "GFX_COMPASS");
    }
}
