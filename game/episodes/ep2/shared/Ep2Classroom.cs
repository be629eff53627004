using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>The classroom, as it is and as it is dreamt: a corner, with the windows in one wall and the blackboard on the other.</summary>
public abstract class Ep2Classroom : Ep2SchoolRoom
{
    protected const float TrapdoorX = 1090;
    protected const float TrapdoorY = 812;

    /// <summary>Where the pupils' desks stand, well back from the trapdoor.</summary>
    protected static readonly SKPoint[] Desks = [new(690, 650), new(860, 650), new(520, 700), new(710, 700), new(420, 764), new(630, 764)];

    protected (Flank Windows, Flank Board) Furnish()
    {
        Depth(back: 610, far: .6f, near: .86f, vanishing: 900, tone: .12f);
        Backlight(460, 260, 1300, .06f);
        Paving(Ground.Boards, "740,610 2300,760 2300,1200 -300,1200 -300,830", .72f, .4f, turn: -30);
        var windows = WallAlong("740,610 -300,830", 1300, .56f, .3f, Cover.Plaster);
        var board = WallAlong("740,610 2300,760", 1300, .86f, .56f, Cover.Plaster);
        Shadow("740,-200 2300,-200 2300,700 1560,250 740,20", .8f);
        Shadow("740,-200 740,440 -300,560 -300,-200", .8f);
        Murk(960, 600, 1300, .85f);
        foreach (var along in new[] { .12f, .37f })
        {
            Shine(windows, along, 240, Ep2Lessons.TallWindow(), reach: .75f, aside: .05f, power: .7f);
            Hang(windows, along, 240, Ep2Lessons.TallWindow()).Tone(.04f);
        }
        Gleam(330, 640, 420, 600, .5f);
        Gleam(TrapdoorX, TrapdoorY - 40, 800, 220, .6f);
        foreach (var desk in Desks)
            At(desk.X, desk.Y, SchoolDesk()).Tone(.05f);
        Walk = "110,790 330,790 800,790 860,690 1030,668 1810,736 1810,835 110,835";
        return (windows, board);
    }
}
