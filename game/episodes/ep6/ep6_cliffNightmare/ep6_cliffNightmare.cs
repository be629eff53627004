/*
 * Builds the dream scene: sky, clock, sea, splinter of cliff and the doctor, whose state
 * Zizuvuraz-dissolves is started by name from ep6_cliff_cts_nightmare. That one state of 4 s holds
 * his fading and the 26 crows made by Fly, so a single call plays them together.
 */
namespace Lantern.Rooms;

/// <summary>Dreamt in the inn's armchair: on a splinter of cliff, before a sun that is a clock, he comes apart into crows.</summary>
public sealed class ep6_cliffNightmare : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        (Mood, Glare) = (Moods.Fever, .2f);
        Heavens(1100, 760, .3f, .8f);
        Gleam(1100, 440, 1300, 1100, .6f);
        var marks = new Cut().Repeat(12, (dial, hour) => dial.Put(new Cut().Tone(.74f).Box(-6, 270, 12, 44), turn: hour * 30));
        // A Cut's y points up, so the long hand leans 30 degrees left of the top and the short one
        // lies just above level on the right: five to three.
        var hands = new Cut().Tone(.74f).Taper(18, 3, "0,0 -130,226").Taper(22, 4, "0,0 190,8");
        Paste(1180, 420, new Cut().Tone(.94f).Oval(0, 0, 340).Put(marks).Put(hands), 0);
        Billows(.4f, "-60,420 ~200,330 ~400,180 ~700,90 900,-60 -60,-60", low: .62f, puff: 50);
        Billows(.18f, "-60,260 ~160,180 ~360,50 500,-60 -60,-60", low: .36f, puff: 44);
        Sea(780, 1080);
        Mass(.02f, "-9,800 ~400,740 ~800,690 1090,660 1040,700 880,750 800,830 640,880 560,1090 -9,1090");
        Paste(330, 756, Tree(380, 4, .7f, 5).Leaning(.7f), .02f);
        Paste(680, 710, Grasses(400, 50, 3, wind: .9f), .02f);
        var doctor = Hang(1030, 668, People.Zizuvuraz.Draw(Pose.Idle with { Nod = -14 }).Sized(.8f), "NIGHTMARE-CTS-ZIZUVURAZ-GFX").Tone(.03f);
        doctor.State("Zizuvuraz-dissolves", 4, [doctor.Cue.Seen(-3, 2.2f, 2), .. Enumerable.Range(0, 26).Select(Fly)]);
        doctor.Prop!.Opacity = 1; // he is there before his cue begins
        Runs(new ep6_room_cliffNightmare_Component());
    }

    /// <summary>
    /// Crows leave .07 s apart from the doctor's x: crow 0 at 0 s from y 400, crow 25 at 1.75 s
    /// from y 650. The remainders scatter them without chance, so the flight is the same at each
    /// build; crow 25 ends at (1825, 345).
    /// </summary>
    Cue Fly(int crow)
    {
        var (from, y) = (crow * .07f, 400 + crow * 10);
        Cut[] beats = [FlyingCrow(), FlyingCrow(-.5f)];
        return Paste(980, y, beats[0], .02f, .6f + crow % 4 * .2f)
            .Cue.Seen(from, 4, .15f)
            .Cycles(6 + crow % 3, beats)
            .Goes((from, 1030, y), (from + .8f, 1080 + crow * 53 % 200, y - 60), (4, 1200 + crow * 137 % 700, 40 + crow * 89 % 480));
    }
}
