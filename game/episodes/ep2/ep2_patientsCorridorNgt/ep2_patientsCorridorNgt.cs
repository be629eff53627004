namespace Lantern.Rooms;

/// <summary>A wood has grown through the ward, with crows on every bough; the flock has left its picture, and Our Lady has ears.</summary>
public sealed class ep2_patientsCorridorNgt : Ep2Ward
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep2SchoolMoods.Thicket;
        Furnish(3400, whitewash: .92f);
        Niche(3150);
        Gleam(3150, 260, 520, 760, .7f);
        Paste(3152, Foot - 490, Ep2Dream.Ears().Muted(), .3f, 1.4f);
        Paste(3150, Foot + 6, Ep2Infirmary.OurLady(), .16f, .86f);
        Fitted(ShepherdX, 400, Foot, Ep2Infirmary.LostSheep().Sized(1.1f));
        foreach (var (seed, x) in new[] { 370, 810, 1590, 2420, 2930 }.Index())
            Paste(x, Foot + 14, Ep2Dream.Rookery(seed), .02f, .9f);
        At(590, 730, IronBed(made: false).Muted());
        At(2660, 730, IronBed(made: false).Muted());
        // nobody gets behind it
        At(900, 700, Ep2Dream.LastBox().Leaning(.06f));
        WayBack<ep2_hallNgt>(HallX, Foot);
        WayOn<ep2_classroomNgt>(ClassroomX, WingEnd);
        TalePage(7, 520, 800, new ep2_patientsCorridorNgt_react_ngt_note_7_Component());
        TalePage(8, 1130, 780, new ep2_patientsCorridorNgt_react_ngt_note_8_Component());
        TalePage(9, 1620, 790, new ep2_patientsCorridorNgt_react_ngt_note_9_Component());
        TalePage(10, 2060, 690, new ep2_patientsCorridorNgt_react_ngt_note_10_Component());

        // he passes along the lit wall as far as the last trunk, so that he is seen from wherever the player has waited
        var roro = Fitted(1700, Foot, Foot, People.Roro.Draw(Pose.Pick).Inked(), "roro_secret");
        roro.State("RoroAnimation", 14, [roro.Cue.Seen(0, 14, 1).Goes((0, 200, 700), (14, 2930, 700))]);

        Runs(new ep2_room_patientsCorridorNgt_Component { Spawpoints = Spawns });
    }
}
