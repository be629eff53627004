/*
 * Builds the cellar from the back wall forward. Vault and NewWall paint their parts under moods of
 * their own, through Outside, before the scenery, stalls and drawers are placed in front. The
 * drawers have two hotspots, one of them hidden, which ep4_basement_drawers_react exchanges. Runs
 * hands the spawn points to the room's graph.
 */
namespace Lantern.Rooms;

/// <summary>The cellar is a playhouse for crows: they fill the stalls and three galleries of a moonlit vault, before three canvases. Light creeps under a new red wall.</summary>
public sealed class ep4_basement : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Depth(back: 680, far: .66f, near: .8f, vanishing: 700, tone: .08f);
        Backlight(500, 300, 1300, .05f);
        Mass(.08f, "-9,-9 1929,-9 1929,680 -9,680", low: .2f, Cover.Stone);
        Outside(Moods.Moonlight, Vault);
        Outside(Moods.Plush, NewWall);
        Ray("1520,680 1860,680 1940,800 1400,800", .55f, 0, warm: true);
        // The strip of light is exactly as wide as the top edge of the ray above: 1690 - 170 =
        // 1520, and 1520 + 340 = 1860.
        Paste(1690, 680, new Cut().Flame.Box(-170, 0, 340, 5), .1f);
        Paste(1500, 690, Post(720), .03f, .66f);
        Outside(Moods.Moonlight, () => Ray("150,-9 290,-9 400,750 ~330,790 ~200,796 70,750", .8f, .4f));
        Ray("470,684 1090,684 1300,900 300,900", .5f, 0, warm: true);

        Stand(220, Ladder(1040)).UsedFrom(230, 704).LeadsTo<ep4_backyard>().StandsOpen();
        var scenery = new Cut().Put(Ep4Cellar.HouseFlat(), -330, 8, turn: 3).Put(Ep4Cellar.ForestFlat(), 330, 8, turn: -3).Put(Ep4Cellar.SeaFlat());
        Stand(760, scenery).UsedFrom(470, 710).Hotspot("INT_SCENERY");
        At(800, 730, Ep4Cellar.Stalls(5)).Tone(.02f).UsedFrom(540, 760).Hotspot("INT_CELLAR_CROWS");
        Front(820, 950, Ep4Cellar.Stalls(7)).Size(1.3f);

        // he can't reach the drawers or the wall without crossing it
        Area("trigger_ring", 1040, 100, new ep4_basement_trigger_ring_Component());
        var drawers = Stand(1310, Ep4Cellar.Drawers());
        Spot("1220,500 1400,500 1400,680 1220,680").UsedFrom(1190, 704).Hotspot("INT_DRAWERS", new ep4_basement_drawers_react_Component()).Highlights(drawers);
        Stand(1310, Ep4Cellar.OpenDrawer(), "scn_drawer_open").Hidden();
        // Has the outline and standing point of INT_DRAWERS but starts hidden; it takes over once
        // the drawer is emptied, so the same click gets another answer. A change to one outline
        // belongs in both.
        Spot("1220,500 1400,500 1400,680 1220,680").UsedFrom(1190, 704).Hotspot("INT_EMPTY_DRAWER").Highlights(drawers).Hidden();
        Spot("1290,430 1400,430 1400,498 1290,498").UsedFrom(1190, 704).Hotspot("INT_SANDBAG");
        Spot("1530,300 1850,320 1850,680 1530,680").UsedFrom(1600, 720).Hotspot("INT_CELLAR_WALL");

        // The room's graph spawns him as VarazaLamp, so his lamp is a light of this room.
        LitBy(Ep4Cast.varazaLamp);
        Walk = "140,694 1830,694 1830,820 140,820";
        Runs(new ep4_room_basement_Component { Spawpoints = Spawns });
    }

    void Vault()
    {
        for (var rib = 0; rib < 4; rib++)
        {
            // Each bay is smaller, further left and higher in tone than the last, which makes the
            // vault recede: rib 0 has x 900, radius 600 and tone .4, rib 3 has x 822, radius 378
            // and tone .79.
            var (x, radius) = (900 - rib * 26, 600 - rib * 74);
            Paste(x, 600, Ep4Cellar.VaultBay(radius), .4f + rib * .13f);
        }
        Paving(Ground.Slabs, "-9,680 1929,680 1929,1090 -9,1090", .6f, .2f);
        // These step down on the right; the mirrored gallery after the loop faces them from the
        // left.
        foreach (var (x, y, crows) in new[] { (1130, 170, 4), (1270, 300, 5), (1340, 420, 4) })
            Paste(x, y, Ep4Cellar.Gallery(crows), .02f, .8f);
        Paste(600, 170, new Cut().Put(Ep4Cellar.Gallery(3), flip: true), .02f, .8f);
    }

    void NewWall()
    {
        Mass(.86f, "1510,680 1510,240 1860,300 1860,680", low: 1);
        Paste(1510, 680, Ep4Cellar.NewBricks(), .72f);
    }
}
