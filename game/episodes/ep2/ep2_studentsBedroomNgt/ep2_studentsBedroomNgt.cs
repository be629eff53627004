namespace Lantern.Rooms;

/// <summary>The dormitory gone wrong: the first room of the nightmare.</summary>
public sealed class ep2_studentsBedroomNgt : Ep2Dormitory
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Furnish();
        Spawn<ep2_studentsBedroom>(BedX - 30, BedY + 60, Left);
        WayOn<ep2_firstFloorCorridorNgt>(DoorX + 60);
        TalePage(1, 1200, 770, new ep2_studentsBedroomNgt_react_ngt_note_1_Component());
        TalePage(2, 650, 720, new ep2_studentsBedroomNgt_react_ngt_note_2_Component());
        Runs(new ep2_room_studentsBedroomNgt_Component { Spawpoints = Spawns });
        Nightmare();
    }
}
