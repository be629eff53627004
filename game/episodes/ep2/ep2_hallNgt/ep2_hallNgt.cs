namespace Lantern.Rooms;

/// <summary>The hall gone wrong; only the way to the ward is lit.</summary>
public sealed class ep2_hallNgt : Ep2SchoolRoom
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(960, 300, 1300);
        Floor(Ground.Tiles);
        Wall(Cover.Plaster, 150);
        Stand(1650, Archway()).LeadsTo<ep2_firstFloorCorridorNgt>().StandsOpen();
        At(1150, 660, Desk());
        At(700, 650, CoatStand());
        WayOn<ep2_patientsCorridorNgt>(300);
        TalePage(6, 930, 760, new ep2_hallNgt_react_ngt_note_6_Component());
        Runs(new ep2_room_hallNgt_Component { Spawpoints = Spawns });
        Nightmare();
    }
}
