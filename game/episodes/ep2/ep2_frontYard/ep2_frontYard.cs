/*
 * Paints the yard from the sky to the roadside and then lays the hotspots, doors and people over
 * it. Things that change during play are placed twice or placed hidden, under names which
 * ep2_frontYard_room and ep2_frontYard_react_mailbox_2 switch on and off. Undertaker sets up his
 * whole corner and starts the room's component, giving it the floating text that he also shares
 * with the toolbox.
 */
namespace Lantern.Rooms;

/// <summary>His old school stands white in the moon, with the shadow of a tree reaching over it: the gate on one side, the coffins on the other.</summary>
public sealed class ep2_frontYard : RoomScene
{
    /// <summary>
    /// The middle of the house: front, door, light and facade hotspots are measured from it. The
    /// outline in House is written out as 860 to 1940, which is Porch - 540 to Porch + 540, and has
    /// to be moved by hand.
    /// </summary>
    const float Porch = 1400;

    protected override void Build()
    {
        (Mood, Width) = (Moods.Moonlight, 2900);
        Depth(back: 700, far: .56f, near: .68f, tone: .1f);
        Glare = 0;
        Heavens(260, 560, .14f, .74f, stars: 320);
        Gleam(300, 520, 1300, 700, .6f);
        Clouds(330, .5f, 3, 6);
        Sea(560, 720);
        Parallax(.3f);

        Forecourt();
        House();
        Roadside();
        FloorMaterial = "FS_GRAVEL";
        // The ground he can walk on. The spots given to UsedFrom lie inside it, and new ones
        // should too, so that he can reach them.
        Walk = "200,716 2840,716 2840,835 200,835";

        Spawn<ep2_interlude>(440, 780);
        Spot($"{Porch - 220},190 {Porch + 220},190 {Porch + 220},285 {Porch - 220},285").UsedFrom(Porch + 200, 760).Hotspot("INT_HOSPICE_FRONT");
        Spot("1650,125 1740,125 1740,295 1650,295").UsedFrom(Porch + 200, 760).Hotspot("INT_LIT_WINDOW").Refuses(("INV_MONSIGNORKEY", "KEY_ON_WINDOW"));
        Stand(Porch, FrontDoor()).LeadsTo<ep2_hall>(FrontDoor(open: true)).NotSaved();
        Spot("2530,500 2650,500 2650,680 2530,680").UsedFrom(2680, 760).Hotspot("INT_COFFIN_STOCK");
        LitWay<ep2_backyard>(2760, 704, Lancet(220, 520)).NotSaved();
        var gate = Paste(210, 716, Gate(300, 380), .03f, .95f);
        // The gate is only a picture, so the hotspot is a separate outline that lights the picture
        // up.
        Spot("30,320 390,320 400,716 20,716").UsedFrom(440, 750).Hotspot("INT_ROAD_GATE").Highlights(gate);
        // in view of the undertaker, and near enough to be reached while he points
        At(1040, 786, Ep2Hospice.Mailbox(full: true), "INT_MAILBOX_2").UsedFrom(1136, 792).Hotspot(new ep2_frontYard_react_mailbox_2_Component());
        // The empty mailbox waits hidden on the very spot of the full one, and takes over once the
        // postcard is out. Keep position and UsedFrom equal in both.
        At(1040, 786, Ep2Hospice.Mailbox(full: false), "INT_MAILBOX_3")
            .Hidden()
            .UsedFrom(1136, 792)
            .Hotspot()
            .Refuses(("INV_LETTERS", "LETTERS_ON_MAILBOX"), ("INV_POSTCARD", "POSTCARD_ON_MAILBOX"));
        Undertaker(2100, 750);
    }

    void Forecourt()
    {
        Mass(.5f, "-9,610 ~200,606 ~500,640 900,660 900,710 -9,710", low: .66f);
        Paste(2200, 560, Church(900).Muted(), .16f, .66f).Flip();
        Mass(.56f, "1900,470 2630,470 2630,380 ~2760,330 2909,380 2909,704 1900,704", low: .66f, cover: Cover.Stone);
        Mass(.12f, "1900,456 2630,456 2630,474 1900,474");
        Mass(.7f, "-9,690 ~400,680 900,700 2909,700 2909,1090 -9,1090", low: .42f);
        Mass(.82f, "1330,700 1470,700 ~1400,770 ~1220,808 1040,806 1050,784 ~1200,780 ~1310,750", low: .74f);
        Gleam(2260, 580, 1000, 560, .7f, warm: true);
        Paste(2610, 706, Ep2Yards.Stock(), .42f, .42f);
        Paste(1944, 400, BracketLantern(), .04f, .62f);
    }

    void House()
    {
        Paste(Porch, 702, Ep2Hospice.Front(), .8f, .72f);
        // Made from the same Tree values as the real tree in Roadside, so that the shadow fits it;
        // change the two together.
        Inset(Porch, 378, 0, "860,54 1940,54 1940,702 860,702", () => Shadow(820, 760, Tree(560, 9, .7f, 6, .3f), 1.5f, 1.2f, lean: .4f, depth: .4f));
        Ray($"{Porch - 70},702 {Porch + 70},702 {Porch + 200},880 {Porch - 130},880", .3f, 0, warm: true);
    }

    void Roadside()
    {
        Paste(630, 706, Tree(560, 9, .7f, 6, .3f).Leaning(.1f), .04f, 1.1f);
        Paste(620, 704, Fence(760, 130), .05f, .64f);
        Mass(.03f, "-9,420 30,420 30,720 -9,720");
        Mass(.03f, "-9,716 120,720 ~170,820 ~700,862 ~1900,880 ~2600,856 2909,840 2909,1090 -9,1090");
        foreach (var x in new[] { 300, 800, 1900 })
            Paste(x, 878, Grasses(300, 80, x, wind: .4f), .03f);
    }

    /// <summary>He points to the left, away from the toolbox, which is no more than a few steps from where one talks to him.</summary>
    void Undertaker(float x, float y)
    {
        // With x = 2100 and y = 750 the coffin is used from 2350,794, the same place from which he
        // is spoken to.
        At(x + 130, y - 4, Ep2Yards.Trestles()).UsedFrom(x + 250, y + 44).Hotspot("INT_COFFIN_IN_WORK");
        // Stays hidden until ep2_frontYard_room.Awake finds both story flags set. The figure and
        // the talk hotspot have separate names because PointTheWay switches the talk off while he
        // remains in view.
        Bystander(x, y, Ep2Cast.undertaker, Facing.Right, name: "GFX_ZUDUZEV_FRONTYARD")
            .Does(Ep2Moves.Hammering)
            .Hidden()
            .Talks("ACT_ZUDUZEV_FRONTYARD", "ep2_undertaker_frontyard")
            .UsedFrom(x + 250, y + 44)
            .Refuses(
                ("INV_TIDELOG", "TIDELOG_ON_UNDERTAKER"),
                ("INV_LUCKYCOIN", "COIN_ON_UNDERTAKER"),
                ("INV_NAILTOOL", "NAILTOOL_ON_UNDERTAKER"),
                ("INV_BIBLE", "BIBLE_ON_UNDERTAKER"),
                ("INV_MORPHINE", "MORPHINE_ON_UNDERTAKER")
            );
        // Covers 2060 to 2140 by 730 to 764 around his feet. It is enabled together with him; left
        // on without him, it would block empty ground.
        Obstacle("NavObstacle", $"{x - 40},{y - 20} {x + 40},{y - 20} {x + 40},{y + 14} {x - 40},{y + 14}").Hidden().NotSaved();
        // One text object serves both his warning at the toolbox and his directions, so the two
        // would write over each other if shown together.
        var overHim = Text(x + 170, y - 400, autohide: true);

        // Picture and hotspot have names of their own, toolbox_Scene and INT_TOOLBOX_1: the room
        // can close the hotspot while the box stays visible.
        At(x + 380, y + 50, Ep2Yards.Toolbox(full: true), "toolbox_Scene")
            .Flat()
            .Hidden()
            .UsedFrom(x + 296, y + 56)
            .Hotspot(
                "INT_TOOLBOX_1",
                new ep2_frontYard_toolbox_inspect_Component(),
                new ep2_frontYard_toolbox_react_Component { FT_UNDERTAKER_PROHIBITION = overHim }
            );
        // The emptied box has the same place and approach as the full one, so exchanging them does
        // not shift anything on screen.
        At(x + 380, y + 50, Ep2Yards.Toolbox(full: false), "toolbox_Scene_empty")
            .Flat()
            .Hidden()
            .UsedFrom(x + 296, y + 56)
            .Hotspot("INT_TOOLBOX_2")
            .Refuses(("INV_NAILTOOL", "NAILTOOL_ON_TOOLBOX"));

        Runs(new ep2_frontYard_room_Component { Spawpoints = Spawns, FT_UNDERTAKER_ABERDEEM = overHim });
    }
}
