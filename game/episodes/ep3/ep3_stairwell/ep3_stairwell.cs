namespace Lantern.Rooms;

/// <summary>One long flight crosses a pale brick well, and a root walks down it beside him with its hands on the rail.</summary>
public sealed class ep3_stairwell : RoomScene
{
    const int Head = 350;

    protected override void Build()
    {
        Mood = Moods.Ember;
        Depth(back: Head, far: .56f, near: .62f, tone: .08f);
        Backlight(800, 200, 1100, .1f);
        Mass(.96f, "400,-9 1380,-9 ~1560,200 1620,460 1620,800 400,800", low: .78f, Cover.Stone);
        Shadow("400,-9 640,-9 1620,620 1620,800 400,800", .25f);
        Paste(1300, -10, new Cut().Put(Bough(420, 6), turn: -100), .2f);
        Paste(1420, 30, new Cut().Put(Bough(300, 9), turn: -110), .36f);
        Paste(480, Head, new Cut().Put(Banister(1600, 736, 270), 1600, -736, flip: true), .44f, .6f);
        var root = Paste(480, Head, Root(), .06f);
        Flight();
        Walk = $"220,{Head - 10} 490,{Head - 10} 1450,784 1800,784 1800,812 1430,812 470,{Head + 16} 220,{Head + 16}";

        LitWay<ep3_bookstoreTreeRoom>(270, Head, Lancet(220, 560));
        var hands = Spot("860,340 1060,400 1060,610 860,520").UsedFrom(1130, 650).Hotspot("INT_STAIRWELL_ROOT").Highlights(root);
        hands.AcceptsItems("CMB_STAIRWELL_ROOT", ("INV_VIOLIN", "VIOLIN_WITH_STAIRWELL_ROOT"));
        Outside(Ep3CellarMoods.Sap, () => Gleam(1740, 660, 500, 600, .5f));
        LitWay<ep3_sewerCorridor>(1750, 790, DoorAjar(220, 470));

        LitBy(Ep3Cast.varazaLamp);
        Runs(new ep3_room_stairwell_Component { Spawpoints = Spawns });
    }

    static Cut Root() => Ep3Sewers.SteppingRoot(12, 80, 36.8f).Repeat(3, (root, i) => root.Put(Ep3Sewers.RootHand(112), 190 + i * 300, -66 - i * 138, 1.25f));

    /// <summary>The steps, on arches that grow lower as they go down.</summary>
    void Flight()
    {
        var treads = Enumerable.Range(0, 12).Select(i => $"{560 + i * 80},{Head + i * 36.8f} {560 + i * 80},{Head + (i + 1) * 36.8f}");
        Paving(Ground.Slabs, "0,790 1920,790 1920,1080 0,1080", .66f, .1f);
        Mass(
            .04f,
            $"-9,{Head} {string.Join(' ', treads)} 1440,800 1160,800 1160,760 ~1080,690 1000,760 1000,800 940,800 940,690 ~830,580 720,690 720,800 "
                + "660,800 660,580 ~540,450 420,580 420,800 -9,800"
        );
    }
}
