namespace Lantern.Rooms;

/// <summary>The dormitory, walled up for forty years. One bed is made, and nothing else here can be used.</summary>
public sealed class ep2_studentsBedroom : Ep2Dormitory
{
    protected override void Build()
    {
        // he lies down, and wakes, right before the middle of the bed, whose head is at the left
        Furnish().Hotspot("INT_BED", new ep2_studentsbedroom_react_bed_Component()).UsedFrom(BedX - 30, BedY + 16);
        Stand(DoorX, PanelDoor(open: true)).LeadsTo<ep2_firstFloorCorridor>().StandsOpen();
        Spawn<ep2_studentsBedroomRmb>(1160, 750);
        var inBed = Spawn<ep2_theatre>(BedX - 30, BedY + 16);
        Runs(new ep2_room_studentsBedroom_Component { Spawpoints = [.. Spawns.Where(spawn => spawn != inBed.Object)], Ngt_spawn = [inBed] });
    }
}
