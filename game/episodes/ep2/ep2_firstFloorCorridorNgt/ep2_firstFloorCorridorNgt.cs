/*
 * Builds the flooded version of the corridor on the base class's furnishing: occupied pegs, the
 * cut tapestry, drifting things between two sheets of water, two ways out and three pages to find.
 * The room's component is started last.
 */
namespace Lantern.Rooms;

/// <summary>The Flood has got out of the tapestry: the ark rides down the corridor, a door and a stool drift after it, and the pegs are taken.</summary>
public sealed class ep2_firstFloorCorridorNgt : Ep2UpperCorridor
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep2SchoolMoods.Bruise;
        Furnish(whitewash: .84f);
        Paste(PegsX, 300, new Cut().Box(-270, 0, 560, 14), .05f);
        // Seven coats run from PegsX - 230 to PegsX + 238, within the rail's -270 to 290; every
        // second one hangs 14 lower.
        for (var peg = 0; peg < 7; peg++)
            Paste(PegsX - 230 + peg * 78, 300 + peg % 2 * 14, Ep2Dream.EaredCoat(), .05f, .8f);
        Stand(DormitoryX, Ep2Attic.CutTapestry().Muted());
        Flood();
        WayBack<ep2_studentsBedroomNgt>(DormitoryX, Foot);
        WayOn<ep2_hallNgt>(StairsX, Foot);
        TalePage(3, 1980, 790, new ep2_firstFloorCorridorNgt_react_ngt_note_3_Component());
        TalePage(4, 1350, 760, new ep2_firstFloorCorridorNgt_react_ngt_note_4_Component());
        TalePage(5, 700, 780, new ep2_firstFloorCorridorNgt_react_ngt_note_5_Component());
        Runs(new ep2_room_firstFloorCorridorNgt_Component { Spawpoints = Spawns });
    }

    void Flood()
    {
        var ark = Paste(800, 630, Ep2Dream.Ark(), .04f, 1.15f);
        var door = Paste(1290, 640, Ep2Attic.BathroomDoor(open: false).Muted().Tipped(-24), .1f, .6f);
        var stool = Paste(1500, 640, Stool().Tipped(-16), .04f, .8f);
        var far = Paste(1280, 704, Ep2Attic.Swell(1800, 130), .3f);
        var near = Paste(1280, 716, Ep2Attic.Swell(1960, 90), .86f);
        // The loop lasts exactly one Swell, so nothing jumps when it restarts. The shifts of 2 and
        // 5 seconds keep door and stool out of step with the ark, and the two waters slide
        // opposite ways: at 2 s they stand at 1310 and 1250.
        Always(
            8,
            ark.Cue.Turns(time => 5 * Swell(time)),
            door.Cue.Turns(time => 7 * Swell(time + 2)),
            stool.Cue.Turns(time => 9 * Swell(time + 5)),
            far.Cue.Goes(time => new(1280 + 30 * Swell(time), 704)),
            near.Cue.Goes(time => new(1280 - 30 * Swell(time), 716))
        );

        static float Swell(float time) => MathF.Sin(time * MathF.Tau / 8);
    }
}
