/*
 * Builds the balcony from back to front: sky, moon and woods, then the tower, wall, parapet and
 * paving, and the things he can use on top. Runs comes last and hands the collected spawn points
 * to the room's graph.
 */
namespace Lantern.Rooms;

/// <summary>A ledge of black stone high over rust-coloured woods; the curtain streams towards the tower, which stands before the moon.</summary>
public sealed class ep4_balcony : RoomScene
{
    protected override void Build()
    {
        Mood = Ep4UpstairsMoods.Gale;
        Depth(back: 650, far: .64f, near: .7f, tone: .05f);
        Heavens(1300, 700, .36f, .86f, stars: 260);
        Moon(1400, 270, 200);
        Clouds(380, .66f, seed: 5, count: 6);
        Outside(Ep4UpstairsMoods.RustByNight, Woods);
        Paste(1530, 410, Ep4Observatory.Tower(), .12f, .92f).Hotspot("INT_BALCONY_TOWER").WithoutWalking();

        Mass(.1f, "-9,-9 520,-9 520,30 440,90 440,1090 -9,1090", low: .22f, Cover.Stone);
        Paste(440, 652, Ep4Observatory.Parapet(640), .05f);
        Paving(Ground.Slabs, "200,650 1090,650 1130,700 160,700", .6f, .46f);
        Mass(.03f, "150,700 1134,700 1134,730 1060,744 ~980,810 860,830 ~760,920 600,950 440,1090 150,1090");
        Paste(330, 654, Ep4Observatory.OpenWindow(), .04f, .64f).UsedFrom(500, 676).LeadsTo<ep4_summerRoom>().StandsOpen();
        var curtain = Paste(390, 270, Ep4Observatory.FlyingCurtain(), .05f);
        Spot("430,190 800,230 800,400 430,400").UsedFrom(620, 676).Hotspot("INT_BALCONY_CURTAIN");
        Walk = "300,660 1040,660 1060,694 280,694";

        Paste(1068, 520, Crow(), .03f, 1.1f).Flip().UsedFrom(950, 680).Hotspot("INT_BALCONY_CROW");
        // The graph for INT_RING switches the drawing off by the name scn_ring, so the two names
        // have to agree.
        Hang(840, 546, Ep4Observatory.RingOnParapet(), "scn_ring").UsedFrom(770, 676).Hotspot("INT_RING", new ep4_balcony_ring_react_Component());
        // The sines repeat every 3 seconds and every second, so both are back at their start when
        // the 3 seconds end and the loop does not jump. At time .75 the angle is 2 + 3 - 1.5 =
        // 3.5.
        Always(3, curtain.Cue.Turns(time => 2 + 3 * float.SinPi(time / 1.5f) + 1.5f * float.SinPi(time * 2)));
        Runs(new ep4_room_balcony_Component { Spawpoints = Spawns });
    }

    /// <summary>
    /// Three ridges, each starting lower and in a lower tone than the one before, overlap into
    /// depth.
    /// </summary>
    void Woods()
    {
        Billows(.74f, "400,720 800,690 1200,720 1600,670 2000,700 2000,1100 400,1100", low: .5f, puff: 26);
        Billows(.58f, "400,800 900,790 1250,770 1700,790 2000,740 2000,1100 400,1100", low: .36f, puff: 38);
        Billows(.38f, "400,900 1100,880 1500,860 2000,820 2000,1100 400,1100", low: .2f, puff: 50);
        // The remainders scatter the leaves without chance, the same on each build: leaf 3 lands
        // at 809, 149, because 519 % 480 is 39.
        for (var leaf = 0; leaf < 16; leaf++)
            Paste(560 + leaf * 83, 110 + leaf * 173 % 480, Ep4Observatory.Leaf().Tipped(leaf * 47), .2f, .7f + leaf % 3 * .25f);
    }
}
