/*
 * Paints the corridor in layers and then makes it a place to walk in. Build sets the back wall,
 * calls Wings for each pair of curtains, adds the hotspots, and uses Door for the two side rooms.
 * The walk area and the room graph, which receives the spawn points, come at the end.
 */
namespace Lantern.Rooms;

/// <summary>A corridor hung like the wings of a stage: curtain behind curtain, and two wheel tracks that run through the dust to the nursery door.</summary>
public sealed class ep4_firstFloorCorridorWest : RoomScene
{
    protected override void Build()
    {
        Mood = Ep4IndoorMoods.Rust;
        Depth(back: 520, far: .42f, near: .94f, vanishing: 900, tone: .14f);
        Backlight(900, 420, 1200, .1f);
        Paving(Ground.Boards, "0,520 1920,520 1920,1080 0,1080", .86f, .4f);
        Mass(.7f, "640,100 1160,100 1160,520 640,520", low: .96f, Cover.Stripes);
        // Each pair stands lower and opens wider than the one before: 2 * 190 = 380 units, then
        // 580, then 820.
        Wings(545, 190, 210, .56f);
        Wings(590, 290, 130, .42f);
        Wings(650, 410, 40, .28f);
        Mass(.14f, "-9,-9 420,-9 420,700 -9,700", low: .44f, Cover.Paper);
        Mass(.14f, "1380,-9 1929,-9 1929,700 1380,700", low: .44f, Cover.Paper);
        Murk(900, 460, 1350, .7f);
        Paste(1920, 250, new Cut().Accent.Line(4, "0,0 ~-150,-14 -300,0 -300,-100"), .05f);

        Spot("560,60 1240,60 1240,270 560,270").UsedFrom(900, 720).Hotspot("INT_CORRIDOR_CURTAINS");
        Paste(900, 520, WheelTracks(), .4f);
        Spot("860,610 1080,610 1300,740 1000,740").UsedFrom(860, 700).Hotspot("INT_WHEEL_TRACKS");
        Stand(900, Ep4Landing.NurseryDoor()).UsedFrom(810, 540).Hotspot("INT_NURSERY_DOOR").Refuses(("INV_BASEMENTKEY", "KEY_ON_NURSERY"));
        // The sign of aside puts him on the side toward the middle of the corridor: 220 + 124 =
        // 344 here, 1560 - 124 = 1436 for the other door.
        Door<ep4_laboratory>(220, aside: 124);
        Door<ep4_summerRoom>(1560, aside: -124);
        Ray("1720,700 1880,700 1920,850 1640,850", .3f, 0, warm: true);
        LitWay<ep4_firstFloorCorridorEast>(1820, 700, Curtained(210, 480));

        // The floor narrows toward the nursery door, whose standing point 810,540 must stay inside
        // this narrow end.
        Walk = "780,530 1020,530 1340,708 1860,708 1860,835 90,835 90,708 460,708";
        Runs(new ep4_room_firstFloorCorridorWest_Component { Spawpoints = Spawns });
    }

    /// <summary>A pair of curtains and their valance, round an opening of twice that width.</summary>
    void Wings(float foot, float half, float top, float tone)
    {
        // Cuts are measured upward from their foot while the scene counts downward, so the first
        // pair is 545 - 210 = 335 high.
        var h = foot - top;
        var wing = new Cut().Box(-half - 200, 0, 150, h + 200).Put(Drape(half * .62f, h, red: false), -half - 60, h);
        Paste(
            900,
            foot,
            new Cut().Put(wing).Put(wing, flip: true).Box(-half - 200, h, 2 * half + 400, 300).Put(Pelmet(2 * half + 120, 5).Muted().Darker(.1f), 0, h + 4),
            tone
        );
    }

    /// <summary>Under a lamp of its own; he comes out beside it, before the lit wall.</summary>
    void Door<TRoom>(float x, float aside)
        where TRoom : RoomScene
    {
        Ray($"{x - 20},190 {x + 20},190 {x + 190},700 {x + 200},760 ~{x},790 {x - 200},760 {x - 190},700", .6f, .3f, warm: true);
        Paste(x, 0, BareLamp(210).Unlit(), .04f, .9f);
        Paste(x, 700, PanelDoor(), .1f, Picture.SizeAt(700)).UsedFrom(x + aside, 724).LeadsTo<TRoom>(PanelDoor(open: true));
    }

    /// <summary>
    /// The origin is the foot of the nursery door, and negative heights come toward the viewer:
    /// 690,-184 pasted at 900,520 lands at 1590,704.
    /// </summary>
    static Cut WheelTracks() =>
        new Cut()
            .Taper(2, 9, "-22,-2 ~-26,-70 ~60,-170 ~300,-246 ~560,-240 690,-184")
            .Taper(2, 8, "22,-2 ~34,-62 ~130,-148 ~330,-208 ~520,-210 610,-184")
            .Taper(1, 4, "-14,-2 ~-8,-76 ~90,-180 ~320,-234 ~550,-230 676,-184")
            .Taper(1, 4, "28,-2 ~50,-60 ~150,-142 ~340,-198 ~510,-202 596,-184");
}
