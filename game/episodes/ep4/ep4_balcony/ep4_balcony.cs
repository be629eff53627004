namespace Lantern.Rooms;

/// <summary>A small balcony in the night wind, with a ring on its parapet and the tower beyond.</summary>
public sealed class ep4_balcony : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Heavens(1200, 520, .3f, .85f, stars: 160);
        Hang(1620, 615, Lighthouse(560)).Tone(.3f).Hotspot("INT_BALCONY_TOWER").WithoutWalking();
        Floor(Ground.Slabs);
        Walk = "380,640 1400,640 1400,800 380,800";
        Mass(.2f, "-9,-9 620,-9 620,620 -9,620");
        Stand(440, FrenchWindow(260, 520)).LeadsTo<ep4_summerRoom>().StandsOpen();
        Stand(1020, Balustrade(800));
        Hang(860, 490, Crow()).Size(1.3f).Hotspot("INT_BALCONY_CROW");
        Hang(1180, 490, Ep4Items.LensRing().Sized(.45f), "scn_ring").Hotspot("INT_RING", new ep4_balcony_ring_react_Component());

        Runs(new ep4_room_balcony_Component { Spawpoints = Spawns });
    }
}
