/*
 * Builds the cottage room with its doorway, chalk marks, stain, bed and fireplace. Build sets the
 * depth, calls PaintRoom for the shell and AddFireplace for the puzzle, and starts the room graph
 * last. AddFireplace puts hidden stairs to ep6_tunnel at the same x as the fireplace, and groups
 * the fireplace, its hotspot and its item slot as SECRET_ENTRANCE so that one name reaches them
 * together.
 */
namespace Lantern.Rooms;

/// <summary>One room, pressed round from within. A child's heights climb the wall and go on across the ceiling, over a bed that stayed small, to the fireplace.</summary>
public sealed class ep6_cliffHouseInt : RoomScene
{
    /// <summary>
    /// Serves Depth and, as 1 / Far, the size of the two close-up cards: 1 / .72 is about 1.39,
    /// which times .72 gives 1 again. The cards follow this value by themselves.
    /// </summary>
    const float Far = .72f;

    protected override void Build()
    {
        Mood = Ep6TownMoods.Soot;
        Depth(back: 700, far: Far, near: .86f, vanishing: 960, tone: .1f);
        Backlight(500, 520, 1200, .03f);
        PaintRoom();
        LitWay<ep6_cliffHouseExt>(330, 702, DoorAjar(200, 430));
        Paste(540, 590, Ep6Cottage.ChalkMarks(), .2f)
            .Within("490,610 490,330 650,150 790,110 790,230 710,260 620,350 620,610")
            .UsedFrom(690, 740)
            .Hotspot("INT_CLIFFHOUSE_MARKS");
        Spot("780,260 1000,240 1040,520 760,520").UsedFrom(720, 750).Hotspot("INT_CLIFFHOUSE_STAIN");
        At(1010, 724, Ep6Cottage.Cot()).UsedFrom(830, 760).Hotspot("INT_CLIFFHOUSE_BED");
        AddFireplace();
        Walk = "260,714 1640,714 1740,835 180,835";
        Runs(new ep6_room_cliffHouseInt_Component { SpawnPoints = Spawns });
    }

    void PaintRoom()
    {
        Mass(.28f, "220,700 ~150,480 ~260,220 ~560,70 ~960,26 ~1380,70 ~1680,220 ~1780,480 1710,700", low: .8f, Cover.Plaster);
        // The first two corners repeat the ends of the wall's outline, (220, 700) and (1710, 700).
        // Move them together, or wall and floor no longer meet.
        Paving(Ground.Boards, "220,700 1710,700 1900,900 30,900", .52f, .2f);
        Gleam(900, 620, 1100, 520, .6f, warm: true);
        Shadow(800, 700, Ep6Cottage.Lodger(), 2.1f, 2.2f, depth: .8f);
        Ray("270,702 400,702 1300,790 620,860", .7f, .1f, warm: true);

        // the tie beam has snapped upwards
        Paste(
            0,
            0,
            new Cut()
                .Shape("150,-290 470,-190 440,-180 500,-160 450,-158 470,-136 150,-240")
                .Shape("1790,-290 1560,-170 1590,-166 1540,-136 1590,-140 1580,-120 1790,-236"),
            .04f
        );
        Murk(900, 480, 1250, .6f);
    }

    void AddFireplace()
    {
        Stand(1440, Ep6Cottage.Stairs(), "DOOR_CLIFFHOUSEINT_TUNNEL").Hidden().LeadsTo<ep6_tunnel>().StandsOpen();
        var detail = Card("MazeDoorDetail", Ep6Cottage.Fireback()).Size(1 / Far).Hidden().NotSaved();
        Card("FigureComplete", Ep6Cottage.BehindFireback()).Size(1 / Far).Hidden().NotSaved();
        var plate = Hang(960, 540, Ep6Cottage.FirebackPlate().Put(Ep6TownItems.Ornament(), 0, -92, 4), "GFX_FIREBACK").Tone(0).FixedToCamera().OverAll();
        // The plate rests at y 540 until .6 s, then rises by 900 and is at -360, above the
        // picture, at 3 s.
        plate.State("Idle", 3, [plate.Cue.Goes(time => new(960, 540 - 900 * Easing.Between(time, .6f, 3)))]).Hidden().NotSaved();
        // The token arrives at (960, 440) after .7 s but goes on turning, from 50 degrees to 0,
        // until .9 s. Its ornament hangs 192 lower, at y 632, exactly where the plate has its own:
        // 540 + 92.
        var token = Hang(1120, 1300, new Cut().Put(Ep6TownItems.Ornament(), 0, -192, 4), "GFX_TOKEN").Tone(0).FixedToCamera().OverAll();
        token
            .State("Idle", .9f, [token.Cue.Goes((0, 1120, 1300), (.7f, 960, 440)).Turns(time => 50 * (1 - Easing.Between(time, .3f, .9f)))])
            .Hidden()
            .NotSaved();
        var fireplace = Stand(1440, Ep6Cottage.Fireplace(), "GFX_CLIFFHOUSE_FIREPLACE").UsedFrom(1220, 750);
        Group(
            "SECRET_ENTRANCE",
            fireplace,
            fireplace.Hotspot("INT_CLIFFHOUSE_FIREPLACE", new ep6_cliffHouseInt_fireplace_inspect_Component { Sprite = detail }),
            fireplace.AcceptsItems(
                "CMB_SECRET_ENTRANCE",
                ("INV_HALF1", "FIREPLACE_HALF"),
                ("INV_HALF2", "FIREPLACE_HALF"),
                ("INV_MATCHES", "FIREPLACE_MATCHES")
            )
        );
    }
}
