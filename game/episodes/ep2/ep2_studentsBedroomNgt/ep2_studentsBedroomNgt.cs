namespace Lantern.Rooms;

/// <summary>The beds have got up on long legs, four rabbits bend over the gable, and its window is awake.</summary>
public sealed class ep2_studentsBedroomNgt : Ep2Dormitory
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Raise(.92f, .34f);
        foreach (var (x, size) in new[] { (790, .36f), (930, .52f), (1190, -.54f), (1320, -.38f) })
            Shadow(x, 580, Ep2Dream.Teller(), size, MathF.Abs(size), depth: 1);
        Murk(1060, 440, 1150, .8f);
        Paste(WindowX, WindowY - 50, Ep2Dream.OpenEye(), .04f, .66f);
        var pupil = Paste(WindowX, WindowY - 50, Ep2Dream.Pupil(), .04f, .8f);
        Always(9, pupil.Cue.Goes((0, 1030, 228), (3, 1030, 228), (3.5f, 960, 234), (7, 960, 234), (8, 1030, 228), (9, 1030, 228)));
        At(580, 724, Ep2Dream.OnStilts(600)).Tone(.58f);
        At(1700, 730, Ep2Dream.OnStilts(560)).Flip().Tone(.58f);
        At(BedX, BedY, IronBed());
        Spawn<ep2_studentsBedroom>(BedX - 30, BedY + 40, Left);
        WayOn<ep2_firstFloorCorridorNgt>(DoorX + 40, DoorY);
        TalePage(1, 1080, 770, new ep2_studentsBedroomNgt_react_ngt_note_1_Component());
        TalePage(2, 720, 784, new ep2_studentsBedroomNgt_react_ngt_note_2_Component());
        Walk = "220,748 760,748 900,610 1200,610 1230,786 1700,786 1700,860 220,835";
        Runs(new ep2_room_studentsBedroomNgt_Component { Spawpoints = Spawns });
        Mood = Ep2SchoolMoods.Rash;
        Tilt(-4);
    }
}
