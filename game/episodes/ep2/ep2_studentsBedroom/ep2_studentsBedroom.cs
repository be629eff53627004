namespace Lantern.Rooms;

/// <summary>Under black rafters one round window picks out the only bed that is made. Nothing else here can be used.</summary>
public sealed class ep2_studentsBedroom : Ep2Dormitory
{
    protected override void Build()
    {
        Mood = Ep2SchoolMoods.Dustsheet;
        Raise(.68f, .24f);
        Murk(1160, 480, 1000, .8f);
        Ray("990,336 1130,222 1720,740 ~1660,820 ~1440,846 ~1240,826 1170,770", .55f, .8f);
        Paste(WindowX, WindowY, Ep2Attic.Oculus(), .06f);
        Paste(1060, 108, new Cut().Put(Ep2Attic.Cobweb(), turn: -46), .72f, .5f);
        Beds(_ => IronBed(made: false, 400).Muted());
        Ray("170,740 330,740 760,860 260,860", .4f, 0);

        // he lies down, and wakes, right before the middle of the bed, whose head is at the left
        At(BedX, BedY, IronBed()).UsedFrom(BedX - 30, BedY + 18).Hotspot("INT_BED", new ep2_studentsbedroom_react_bed_Component());
        LitWay<ep2_firstFloorCorridor>(DoorX, DoorY, Ep2Attic.DormitoryDoor());
        Spawn<ep2_studentsBedroomRmb>(1160, 780);
        var inBed = Spawn<ep2_theatre>(BedX - 30, BedY + 18);
        Runs(new ep2_room_studentsBedroom_Component { Spawpoints = [.. Spawns.Where(spawn => spawn != inBed.Object)], Ngt_spawn = [inBed] });
    }
}
