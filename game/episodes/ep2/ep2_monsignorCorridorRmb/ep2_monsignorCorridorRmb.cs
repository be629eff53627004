namespace Lantern.Rooms;

/// <summary>The same corridor forty years ago, with Roro hiding by the bench. Nothing is saved: the memory always plays from its start.</summary>
public sealed class ep2_monsignorCorridorRmb : Ep2CellCorridor
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Furnish()[1].Hotspot("INT_SCHOOL_WINDOW");
        Stand(HallDoorX, PanelDoor(open: true), "MonsignorCorridorMemories-door2opened").NotSaved();
        Stand(HallDoorX, PanelDoor(), "MonsignorCorridorMemories-door2closed").Hidden().NotSaved();
        Spawn<ep2_hall>(HallDoorX, 650);

        Stand(2150, Bench());
        Person(1960, 650, Regulars.Roro with { Figure = People.Boy with { Height = 210, Hat = Hat.None }, IsExtra = true }, Facing.Left, Pose.SittingOnFloor)
            .Talks("ACT_RORO", "ep2_roro_remember");

        // he opens it standing at its right
        Stand(CellDoorX, PlankDoor(open: true));
        Spot($"{CellDoorX - 80},200 {CellDoorX + 80},200 {CellDoorX + 80},615 {CellDoorX - 80},615").LeadsTo<ep2_monsignorRmb>().Hidden().NotSaved();
        Stand(CellDoorX, PlankDoor(), "DoorToMonsignor")
            .NotSaved()
            .Hotspot("INT_DOOR_TO_MONSIGNOR", new ep2_monsignorCorridorRmb_react_door_monsignorcorridor_monsignorrmb_Component())
            .UsedFrom(CellDoorX + 120, 640);

        Flash();
        Flash("Flash_rmb", white: true);
        Runs(new ep2_room_monsignorCorridorRmb_Component { Spawpoints = Spawns, wp_entrance = Point(480, 740) });
        Remembered();
    }
}
