namespace Lantern.Rooms;

/// <summary>The round window has become the heart of a web that fills the gable, and through it the moon picks out the only bed that is made.</summary>
public sealed class ep2_studentsBedroom : Ep2Dormitory
{
    protected override void Build()
    {
        Mood = Ep2SchoolMoods.Dustsheet;
        Raise(.94f, .3f);
        Inset(WindowX, 335, 0, "660,580 660,460 1060,90 1460,460 1460,580", () => Paste(WindowX, WindowY, Ep2Attic.Web(110), .3f));
        Murk(1160, 440, 1150, .85f);
        Ray("990,356 1150,222 1720,740 ~1660,820 ~1440,846 ~1240,826 1170,770", .4f, 1.6f);
        Paste(WindowX, WindowY, Ep2Attic.Oculus(), .04f, 1.15f).UsedFrom(1160, 780).Hotspot("INT_DORMITORY_WINDOW");
        var spider = Paste(1250, 266, Ep2Attic.Spider(130), .03f);
        Always(6, spider.Cue.Turns(time => 4 * MathF.Sin(time * MathF.Tau / 6)));
        Particles(1360, 560, Weather.Motes(400, 400));
        Gleam(330, 600, 620, 560, .35f);
        Beds(_ => IronBed(made: false, 400).Muted().Darker(.12f));
        Ray("170,740 330,740 760,860 260,860", .4f, 0);

        // he lies down, and wakes, right before the middle of the bed, whose head is at the left
        At(BedX, BedY, IronBed()).UsedFrom(BedX - 30, BedY + 18).Hotspot("INT_BED", new ep2_studentsbedroom_react_bed_Component());
        LitWay<ep2_firstFloorCorridor>(DoorX, DoorY, Ep2Attic.DormitoryDoor());
        Spawn<ep2_studentsBedroomRmb>(1160, 780);
        var inBed = Spawn<ep2_theatre>(BedX - 30, BedY + 18);
        Runs(new ep2_room_studentsBedroom_Component { Spawpoints = [.. Spawns.Where(spawn => spawn != inBed.Object)], Ngt_spawn = [inBed] });
    }
}
