namespace Lantern.Rooms;

/// <summary>The ward gone wrong, its beds stripped; only the classroom is lit.</summary>
public sealed class ep2_patientsCorridorNgt : Ep2SchoolRoom
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Width = 3400;
        Backlight(1700, 300, 2300);
        Floor(Ground.Tiles);
        Wall(Cover.Plaster, 150);
        Stand(3100, Archway()).LeadsTo<ep2_hallNgt>().StandsOpen();
        for (var x = 950; x < 2800; x += 550)
            Stand(x, IronBed(made: false));
        WayOn<ep2_classroomNgt>(400);
        TalePage(7, 2650, 790, new ep2_patientsCorridorNgt_react_ngt_note_7_Component());
        TalePage(8, 2050, 730, new ep2_patientsCorridorNgt_react_ngt_note_8_Component());
        TalePage(9, 1450, 760, new ep2_patientsCorridorNgt_react_ngt_note_9_Component());
        TalePage(10, 850, 700, new ep2_patientsCorridorNgt_react_ngt_note_10_Component());

        // he crosses the whole ward, so that he is seen from wherever the player has waited
        var roro = Hang(1700, Scene.Wall, People.Roro.Draw(Pose.Pick).Inked(), "roro_secret");
        roro.State("RoroAnimation", 14, [roro.Cue.Seen(0, 14, 1).Goes((0, 200, 650), (14, 3200, 560))]);

        Runs(new ep2_room_patientsCorridorNgt_Component { Spawpoints = Spawns });
        LongNightmare();
    }
}
