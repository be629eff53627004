/*
 * Builds the street in layers, from sky and roofs through the side houses and the shop to the
 * paving, the gutter and the dark front corners. TheShop draws the lit front with its goods, and
 * Queue draws the line of baskets as one object to look at. After the scenery, Build sets the
 * walkable floor, the exits, the hotspots and the smoke, and hands the spawn points to the room's
 * graph.
 */
namespace Lantern.Rooms;

/// <summary>A steep blind street ends in one red shop window, under a pig that covers the moon; six baskets queue beside its gutter.</summary>
public sealed class ep3_butcherEntrance : TownStreet
{
    protected override void Build()
    {
        Mood = Moods.Night;
        Depth(back: 600, far: .46f, near: .84f, vanishing: 1300, tone: .1f);
        Heavens(680, 520, .4f, .88f, stars: 140);
        Moon(690, 240, 170);
        Roofs(420, 660, 1100, 620, .62f, .18f);
        Fog(440, 680, .6f, 6);
        Wing(400, 740, 2, .46f, .32f);
        Wing(230, 760, 1, .32f, .46f);
        TheShop();
        Paving(Ground.Cobbles, "860,600 1920,600 1920,1080 0,1080 0,690", .74f, .4f, turn: 20);
        Paste(330, 656, Banister(1260, 124, 170), .14f, .52f);
        Outside(Moods.Plush, () => Gleam(1200, 640, 900, 200, .8f));
        // The gutter is a dark bed with a paler stream inside it. Both outlines follow the same
        // bends, so a change to one calls for a change to the other.
        Mass(.08f, "1530,600 1580,600 ~1540,652 ~1400,706 ~1340,760 1240,800 1120,780 ~1250,732 ~1330,682 ~1490,640");
        Outside(Moods.Dust, () => Mass(.9f, "1546,600 1564,600 ~1520,648 ~1372,696 ~1304,750 1220,792 1160,784 ~1274,738 ~1346,688 ~1504,644", low: .6f));
        Murk(950, 420, 1500, .6f);
        Wing(1760, 760, 0, .1f, -.62f);
        Corner(left: true);
        Corner(left: false);
        Walk = "36,712 700,712 820,714 1440,634 1460,616 1700,616 1720,835 36,835";

        LeftEdge.UsedFrom(240, 770).LeadsTo<ep3_startingStreet>();
        Paste(950, 120, Ep3Butcher.PigSign(), .04f).UsedFrom(700, 780).Hotspot("INT_BUTCHER_SIGN");
        Spot("1010,330 1440,330 1440,545 1010,545").UsedFrom(1230, 690).Hotspot("INT_BUTCHER_WINDOW");
        LitWay<ep3_butcherShop>(1560, 600, DoorAjar(240, 520).Unlit()).UsedFrom(1570, 620);
        Queue();
        Particles(1200, 770, Weather.Smoke(160));
        // CMB_DIRTY_WATER is also the name on which the bottle-filling graph registers, so the two
        // must change together.
        At(1150, 796, Ep3Butcher.Puddle())
            .Flat()
            .UsedFrom(950, 800)
            .Hotspot("INT_DIRTY_WATER")
            .AcceptsItems(
                "CMB_DIRTY_WATER",
                ("INV_OILLAMP", "GUTTER_LAMP"),
                ("INV_TICKETTHEATRE", "GUTTER_TICKET"),
                ("INV_WHISKEYBOTTLE_DIRTY", "GUTTER_FULL_BOTTLE")
            );
        Runs(new ep3_room_butcherEntrance_Component { Spawpoints = Spawns });
    }

    void TheShop()
    {
        Mass(.1f, "970,600 970,270 940,240 930,60 900,60 1100,-60 1920,-60 1920,600", low: .4f, Cover.Planks);
        Outside(Moods.Plush, () => Mass(.62f, "1010,550 1010,310 1440,310 1440,550", low: .96f));
        // The remainder of x varies the hams: 1060 gives 60 + 3 * 16 = 108, and 1150 gives 60 + 2
        // * 16 = 92. The wider gap round 1225 leaves room for the hook and the sausages.
        foreach (var x in new[] { 1060, 1150, 1300, 1390 })
            Paste(x, 310, Ep3Butcher.Ham(60 + x % 7 * 16).Silhouette(), .08f, .46f);
        Paste(1225, 310, Ep3Butcher.Hook(), .08f, .46f);
        Paste(1225, 330, Ep3Butcher.Sausages(), .08f, .5f);
        Paste(1225, 550, new Cut().Box(-226, -14, 452, 16).Box(-112, 0, 6, 240).Box(110, 0, 6, 240), .06f);
        Paste(1320, 316, Ep3Butcher.Awning(740), .3f);
        foreach (var x in new[] { 1080, 1300, 1520 })
            Paste(x, 200, SashWindow().AtNight().Unlit(), .08f, .5f);
    }

    void Queue()
    {
        var places = Rank("1400,622 760,700", 6);
        var line = new Cut();
        foreach (var (i, place) in places.Index())
        {
            Shadow(place.X, place.Y - 2, Ep3Butcher.ShoppingBasket(i), Picture.SizeAt(place.Y), -.3f, lean: -.6f);
            // Places are measured from the point where the line is pasted, with height counted
            // upward: 1400,622 becomes 640,78.
            line.Put(Ep3Butcher.ShoppingBasket(i), place.X - 760, 700 - place.Y, Picture.SizeAt(place.Y));
        }
        Paste(760, 700, line, .08f).UsedFrom(660, 730).Hotspot("INT_BUTCHER_QUEUE");
    }
}
