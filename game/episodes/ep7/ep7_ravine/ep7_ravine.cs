namespace Lantern.Rooms;

/// <summary>From a black ledge with one thorn tree he looks along the drowned gorge to a lighthouse, tiny under a squall.</summary>
public sealed class ep7_ravine : Ep7HillRoom
{
    protected override void Build()
    {
        Width = 2400;
        PaintGorge();
        RightEdge.LeadsTo<ep7_lakeshore>();
        var tower = AddLighthouse();
        Paste(1680, 704, Ep7Moor.Milestone(), .1f, 1.5f).UsedFrom(1770, 740).Hotspot("INT_RAVINE_EDGE");

        Spot("1120,390 1440,390 1440,580 1380,700 1300,700 1230,600 1130,540")
            .UsedFrom(1460, 740)
            .Hotspot("INT_RAVINE_TREE")
            .AcceptsItems("CMB_RAVINE_TREE", ("INV_GONG", "WRONG_GONG_RAVINE"), ("INV_DISH", "WRONG_DISH_RAVINE"));

        // The area spans the whole ledge, between the way in and the ribbon; he comes back from the map where it stopped him.
        Area("TRG_LIGHTHOUSE_VIEW", 1400, 100, new ep7_ravine_lighthouse_inspect_Component { LightHouseXform = tower });
        Spawn<ep7_map>(1400, 740, Left);

        var grab = new ep7_ravine_ribbon_react_Component
        {
            anchor = Point(1090, 722),
            ItemIDToCatch = "INV_RIBBON",
            TextureRibbon = FullImage(Items.Ribbon().Sized(6)),
        };
        Hang(1050, 486, Ep7Moor.Ribbon().Sized(1.2f), "GFX_RIBBON_RAVINE").UsedFrom(1090, 722).Hotspot("INT_RIBBON_RAVINE", grab);
        Double(1090, 722, SecondSeasonCast.zizuvuraz, "fake_zizuvuraz_grab_ribbon", Facing.Left, Ep7HillsCast.Stretch("grabRibbon"));
        Runs(new ep7_room_ravine_Component { SpawnPoints = Spawns });
    }

    void PaintGorge()
    {
        Mood = Ep7Moor.Squall;
        Depth(back: 700, far: .5f, near: .56f, tone: .05f);
        Heavens(700, 540, .44f, 1);
        foreach (var x in Enumerable.Range(0, 26).Select(i => 1440 + i * 40 + i * i % 7 * 5))
            Shadow($"{x},200 {x + 10 + x % 19},200 {x - 170},600", .12f);
        Billows(.5f, "-60,-60 2460,-60 2460,400 2100,380 1760,300 1400,270 1100,170 700,130 300,60 -60,90", low: .68f, puff: 60);
        Billows(.22f, "700,-60 2460,-60 2460,250 2100,210 1800,130 1400,110 1000,30", low: .44f, puff: 50);
        Mass(.76f, "-9,540 ~500,520 ~900,556 ~1400,520 ~1900,560 2409,530 2409,620 -9,620");
        Mass(.96f, "-9,590 2409,590 2409,1090 -9,1090", low: .62f);
        Mass(.62f, "900,640 ~1100,590 ~1400,560 ~1900,590 2409,570 2409,800 860,800", low: .5f);
        Mass(.88f, "1760,700 ~1560,640 ~1380,620 ~1500,592 1380,570 ~1460,594 ~1320,618 ~1500,654 1620,700");
        Mass(.5f, "-9,470 180,480 270,450 430,450 470,500 540,530 560,600 660,650 -9,680", low: .56f);
        Mass(.26f, "-9,600 140,620 260,690 340,700 420,790 520,830 560,1090 -9,1090", low: .12f);
        Mass(.4f, "1100,690 ~900,730 ~760,770 620,790 720,806 ~900,780 1100,760", low: .66f);
        foreach (var (x, y, size) in new[] { (880, 738, .7f), (770, 772, .56f), (670, 790, .42f), (590, 800, .24f) })
            Paste(x, y, Ep7Moor.Milestone().Silhouette(), .24f, size);
        Mass(.16f, "930,706 ~1300,696 ~1900,700 2409,680 2409,1090 1180,1090 1140,900 1060,840 1030,780 960,750", low: .04f);
        Mass(.46f, "1020,714 ~1500,722 ~2000,726 2409,716 2409,764 ~1900,762 ~1400,750 1060,732", low: .3f);
        Paste(1310, 702, Tree(330, 4, 0, 6, .36f).Leaning(-.55f), .04f);
        Paste(1270, 630, new Cut().Taper(13, 3, "0,0 ~-70,40 ~-150,100 -224,146").Taper(5, 1, "-130,86 -190,80"), .04f);
        foreach (var x in new[] { 1040, 1480, 2000, 2260 })
            Paste(x, 704, Grasses(220, 34, x, wind: -.7f), .08f);
        (Walk, FloorMaterial) = ("1040,712 2360,712 2360,790 1200,790 1060,744", "FS_GRAVEL");
    }

    ObjectBuilder AddLighthouse()
    {
        var tower = Paste(350, 456, new Cut().Put(Ep7Tower.Shaft().Darker(-.3f)).Put(Ep7Tower.Crown(), 0, 1224, .86f), .14f, .165f);
        var (dark, staring) = (new Cut(), Ep7Moor.Beam(900, -860));
        Cut[] sweep = [.. new[] { 1300, 900, 400, -300, -640 }.Select(reach => Ep7Moor.Beam(reach, -20))];
        Hang(350, 234, staring, "RAVINE_BACKGROUND")
            .States(("Dark", dark), ("SpotlightOn-norot", staring), ("SpotlightOn", sweep[0]))
            .Loops("SpotlightOn", 4, [sweep[0], sweep[0], sweep[0], .. sweep, .. sweep.Reverse()]);
        ObjectBuilder View(string name) => Spot("280,190 420,190 420,460 280,460").Hotspot(name).WithoutWalking().Highlights(tower);
        View("INT_DECO_LIGHTHOUSE");
        View("INT_DECO_LIGHTHOUSE_ON_NOROT").Hidden();
        View("INT_DECO_LIGHTHOUSE_ON").Hidden().TakesTurns();
        return tower;
    }
}
