namespace Lantern.Rooms;

/// <summary>The corridor to the monsignor's cell. A crow comes to each window that Varaza passes, and stays.</summary>
public sealed class ep2_monsignorCorridor : Ep2CellCorridor
{
    protected override void Build()
    {
        Furnish();
        Doorway<ep2_hall>(HallDoorX);
        Spawn<ep2_monsignorRmb>(HallDoorX + 200, 740);
        ServiceDoor<ep2_monsignor>(CellDoorX);
        Stand(2150, Bench()).Hotspot("INT_PUNISHMENT_BENCH");
        At(2760, 680, Bowl(soup: true)).Hotspot("INT_MONSIGNORS_TRAY");

        CrowComes(1, new ep2_monsignorCorridor_trigger_window1_Component());
        CrowComes(2, new ep2_monsignorCorridor_trigger_window2_Component());
        CrowComes(3, new ep2_monsignorCorridor_trigger_window3_Component());

        Runs(new ep2_room_monsignorCorridor_Component { Spawpoints = Spawns });
    }

    void CrowComes(int window, GraphComponent graph)
    {
        var x = Windows[window - 1];
        Hang(x, Sill, Crow(Bird.Calls).Sized(1.4f), $"window{window}").Hidden();
        Area($"trigger_window{window}", x - 160, 60, graph).TriggeredOnlyBy("Player");
    }
}
