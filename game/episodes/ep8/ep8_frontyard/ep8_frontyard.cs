/*
 * Builds the front yard as a stage set: Sky, House and Wings paint it from back to front, and
 * Build then adds the doors, the things to look at, the arrival trigger and the graph. The doors
 * lead to the hub on the left, the hall in the middle and the back yard on the right. Everything
 * stands on the floor line Foot.
 */
namespace Lantern.Rooms;

/// <summary>The house of the first night, an inch thick, throws its shadow on a sky that hangs from a pole.</summary>
public sealed class ep8_frontyard : Ep8HouseSet
{
    const int Foot = 724;

    protected override void Build()
    {
        Width = 2400;
        BlackStage(Ep8HouseMoods.Amber, Foot, .46f, .56f, light: 900);
        Sky();
        House();
        Wings();

        Stand(210, Curtained(260, 560)).UsedFrom(220, 740).LeadsTo<ep8_hub2>().StandsOpen();
        // The second drawing is the open door; it has the same scale of .86, so the door keeps its
        // size when it opens.
        Stand(1500, FrontDoor().Sized(.86f)).UsedFrom(1420, 742).LeadsTo<ep8_hall>(FrontDoor(open: true).Sized(.86f));
        Stand(2130, ManorGrounds.SideGate()).UsedFrom(2120, 738).LeadsTo<ep8_backyard>().StandsOpen();
        Paste(790, Foot + 2, Ep8HouseFlats.CrowsOnFence(), .03f, .62f).UsedFrom(1070, 760).Hotspot("INT_FRONTYARD_CROWS");
        Paste(1495, 206, Ep8HouseFlats.OpenedRoundWindow(), .1f, 1.2f).UsedFrom(1330, 790).Hotspot("INT_FRONTYARD_WINDOW");
        Paste(760, 250, Ep8HouseFlats.TinMoon(96), .1f).Hotspot("INT_FRONTYARD_MOON").WithoutWalking();
        Black(640, 350, Ep8HouseFlats.Cloud(300));

        // between the way in and all else; the way-point lies outside it
        Area("TRG_FRONTYARD_ARRIVAL", 440, 120, new ep8_frontyard_arrival_Component { move_right = Point(1070, 780) });
        Point(1500, 500).AudibleWithin().With(new QEV_vals_audiosource_Component());
        Walk = "120,734 2280,734 2280,835 120,835";
        Runs(new ep8_frontyard_Component { SpawnPoints = Spawns });
    }

    void Sky()
    {
        // Nine stretches of hem, 210 wide: each starts at height 56 and sags to 84 half way, and
        // the next point, at last 2290, ends it.
        var hem = string.Join(' ', Enumerable.Range(0, 9).Select(i => $"{400 + i * 210},56 ~{505 + i * 210},84"));
        Mass(.56f, $"{hem} 2290,56 2310,{Foot} 380,{Foot} ~410,400", low: .96f);
        // Ten ties, from 400 to 2290, one at each high point of the hem. The step of 210 must be
        // the same in both.
        for (var tie = 400; tie < 2300; tie += 210)
        {
            Shadow($"{tie},56 {tie + 26},520 {tie + 4},330", .16f);
            Dim(tie, 56, new Cut().Ring(0, 10, 12, 4));
        }
        Dim(1345, 38, Ep8Rigging.Batten(2000));
        // Painted with the sky, before the house, so that it lies behind it.
        Shadow(1660, Foot, Manor(), 1.25f, 1.08f, lean: .1f, depth: .45f);
        Paste(1090, 220, Ep8HouseFlats.Cloud(240), .52f);
        Paste(2130, 260, Ep8HouseFlats.Cloud(280), .48f);
        Mass(.66f, $"384,{Foot} 384,640 ~620,590 ~900,650 ~1200,610 1300,{Foot}", low: .78f);
    }

    void House()
    {
        Black(1170, Foot, new Cut().Put(Ep8Rigging.Brace(330, 130), flip: true), .8f);
        Black(1930, Foot, Ep8Rigging.Brace(560, 110), .75f);
        // A pale outline of the manor, 10 to the left of the dark one pasted next, so that a thin
        // light edge is left.
        Paste(1490, Foot, Manor().Silhouette(), .95f, 1.2f);
        Paste(1500, Foot, ManorGrounds.NearManor().Unlit(), .33f, 1.2f);
        Boards(.62f);
        Gleam(1420, 680, 900, 560, 1, warm: true);
        Murk(1250, 480, 1750, .7f);
    }

    /// <summary>
    /// Painted last of the three, so the rail, the sandbags and the footlights lie in front of the
    /// house.
    /// </summary>
    void Wings()
    {
        Dim(60, Foot, Ep8Rigging.PinRail(3, 1300), .6f);
        Black(470, 0, Ep8Rigging.Sandbag(330));
        Dim(310, 0, Ep8Rigging.Sandbag(240), .8f);
        Gleam(230, 740, 460, 150, .7f, warm: true);
        Footlights();
    }
}
