namespace Lantern.Rooms;

/// <summary>The cellar: under a low black vault, crows sit in rows before three painted canvases, and light creeps under a new red wall.</summary>
public sealed class ep4_basement : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Depth(back: 680, far: .66f, near: .8f, vanishing: 700, tone: .08f);
        Backlight(500, 300, 1300, .05f);
        Mass(.26f, "110,680 110,-9 330,-9 330,190 ~700,120 ~1300,170 1860,300 1860,680", low: .56f, Cover.Stone);
        Paving(Ground.Slabs, "110,680 1860,680 1960,860 20,860", .7f, .4f);
        Outside(Moods.Plush, NewWall);
        Ray("1520,680 1860,680 1940,800 1400,800", .55f, 0, warm: true);
        Paste(1690, 680, new Cut().Flame.Box(-170, 0, 340, 5), .1f);
        Paste(1500, 690, Post(720), .03f, .66f);
        Outside(Moods.Moonlight, () => Ray("110,-9 330,-9 620,750 ~540,790 ~380,800 ~220,790 150,750", .7f, .3f));
        Gleam(1300, 560, 560, 620, 1);
        Paste(1080, 186, Cobweb(170), .7f, .8f);

        Stand(220, Ladder(1040)).UsedFrom(230, 704).LeadsTo<ep4_backyard>().StandsOpen();
        var scenery = new Cut().Put(Ep4Cellar.HouseFlat(), -330, 8, turn: 3).Put(Ep4Cellar.ForestFlat(), 330, 8, turn: -3).Put(Ep4Cellar.SeaFlat());
        Stand(760, scenery).UsedFrom(470, 710).Hotspot("INT_SCENERY");
        At(800, 730, Ep4Cellar.Stalls(5)).Tone(.02f);
        Front(820, 950, Ep4Cellar.Stalls(7)).Size(1.2f);

        // he can't reach the drawers or the wall without crossing it
        Area("trigger_ring", 1040, 100, new ep4_basement_trigger_ring_Component()).TriggeredOnlyBy("Player");
        var drawers = Stand(1310, Ep4Cellar.Drawers());
        Spot("1220,500 1400,500 1400,680 1220,680").UsedFrom(1190, 704).Hotspot("INT_DRAWERS", new ep4_basement_drawers_react_Component()).Highlights(drawers);
        Stand(1310, Ep4Cellar.OpenDrawer(), "scn_drawer_open").Hidden();
        Spot("1530,300 1850,320 1850,680 1530,680").UsedFrom(1600, 720).Hotspot("INT_CELLAR_WALL");

        LitBy(Ep4Cast.varazaLamp);
        Walk = "140,694 1830,694 1830,820 140,820";
        Runs(new ep4_room_basement_Component { Spawpoints = Spawns });
    }

    void NewWall()
    {
        Mass(.86f, "1510,680 1510,240 1860,300 1860,680", low: 1);
        Paste(1510, 680, Ep4Cellar.NewBricks(), .72f);
    }
}
