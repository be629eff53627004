namespace Lantern.Rooms;

/// <summary>The upper corridor gone wrong; only the stairs are lit.</summary>
public sealed class ep2_firstFloorCorridorNgt : Ep2UpperCorridor
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Furnish();
        Stand(DormitoryX, Archway()).LeadsTo<ep2_studentsBedroomNgt>().StandsOpen();
        Stand(BathroomX, Planks());
        Stand(SistersX, Planks());
        WayOn<ep2_hallNgt>(StairsX + 140);
        TalePage(3, 2100, 790, new ep2_firstFloorCorridorNgt_react_ngt_note_3_Component());
        TalePage(4, 1450, 730, new ep2_firstFloorCorridorNgt_react_ngt_note_4_Component());
        TalePage(5, 850, 700, new ep2_firstFloorCorridorNgt_react_ngt_note_5_Component());
        Runs(new ep2_room_firstFloorCorridorNgt_Component { Spawpoints = Spawns });
        LongNightmare();
    }
}
