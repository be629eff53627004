/*
 * Builds the master's bedroom in layers, from walls and light through the tent and furniture to
 * the walking area and the room graph. The order of the calls matters where a later one uses an
 * earlier result: the side wall carries the window, and the nightstand carries the candle and the
 * key. The window exists twice, as a thing to look at and as a hidden way to the office. Two
 * graphs and the ledge picture find their objects by name, so those strings must agree across the
 * files.
 */
using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>The master's bedroom: two red curtains fall from a crown and take half the room for a tent, round the bed of a man who slept beneath it.</summary>
public sealed partial class ep1_bedroom : RoomScene
{
    /// <summary>
    /// Share of the full swing, kept between 0 and 1 and changed by HangerSwings a little at a
    /// time.
    /// </summary>
    float hangerSwing = 1;

    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Depth(back: 650, far: .66f, near: .96f, vanishing: 860, tone: .1f);
        Backlight(900, 460, 1200, .05f);
        Paving(Ground.Boards, "-20,650 1500,650 1960,800 1960,1080 -20,1080", .5f, .26f, turn: 90);
        WallAlong("-20,650 1500,650", 1000, .26f, .5f, Cover.Paper, wainscot: 150);
        var side = WallAlong("1500,650 1960,800", 1000, .4f, .22f, Cover.Paper, wainscot: 150);
        Rug(820, 776, 760, 100);
        FootstepArea("FS_CARPET", 820, 776, 760, 100);
        Murk(900, 480, 1150, .85f);
        Gleam(220, 540, 560, 760, .8f);
        Gleam(1480, 500, 620, 760, .7f);
        Shine(side, .5f, 170, SashWindow(300, 594), reach: 1, aside: .15f, power: .7f);
        Outside(Moods.Dust, Tent);
        Gleam(820, 720, 1100, 220, .7f, warm: true);
        Paste(800, 690, Ep1Bedchamber.Canopy().Warped(SKMatrix.CreateScale(1.02f, .71f)), .04f);

        Stand(170, PanelDoor()).UsedFrom(260, 700).LeadsTo<ep1_firstFloorCorridor>(PanelDoor(open: true));
        Spot("640,60 960,60 960,130 790,130 640,350 520,480 520,650 370,650 370,470 560,300").UsedFrom(480, 720).Hotspot("INT_BED_CURTAINS");
        Hang(800, 300, Portrait(130, 3)).UsedFrom(1030, 760).Hotspot("INT_BED_PICTURE");
        Paste(1424, 668, Ep1Bedchamber.OpenWardrobe(), .04f, .86f).UsedFrom(1290, 704).Hotspot("INT_WARDROBE");
        var hanger = Paste(1490, 364, Ep1Bedchamber.Hanger(), .04f, .86f);
        // The swing has a period of 2, like this loop, so it runs on without a jump at the seam.
        Always(2, hanger.Cue.Turns(HangerSwings));

        // the window: first looked at, then a way, once its catch is open
        var window = Hang(side, .5f, 170, Ep1Bedchamber.LedgeWindow(open: false)).UsedFrom(1540, 730);
        var way = window
            .LeadsTo<ep1_office>(
                Slanted(side, .5f, 170, Ep1Bedchamber.LedgeWindow(open: true)),
                Locked("BEDROOM_WINDOW_LOCKED"),
                new ClimbAway_Component
                {
                    To = "ep1_office",
                    Movement = "OverSill",
                    Along = "GFX_LEDGE",
                }
            )
            .Hidden();
        // These answers belong to the hidden way, not to the window that is looked at first.
        way.AcceptsItems("CMB_DOOR_BEDROOM_OFFICE", ("INV_CROWBAR", "CATCH_WITH_CROWBAR"), ("INV_BASEMENT_KEY", "CATCH_WITH_KEY"));
        // The graph behind this hotspot names both DOOR_BEDROOM_OFFICE and INT_WINDOW; renaming
        // either here would cut the link.
        window.Hotspot("INT_WINDOW", new ep1_bedroom_window_inspect_Component { SENTENCE = "BEDROOM_WINDOW_DESC", DoLookAt = true });

        At(800, 720, Ep1Bedchamber.Bed()).UsedFrom(540, 750).Hotspot("INT_BED");
        var stand = At(1070, 706, Nightstand().Sized(1.25f));
        stand.UsedFrom(1160, 730).Hotspot("INT_BED_DRAWERS");
        var candle = stand.On(-34, Candle(40));
        stand.On(16, Items.Key().Tipped(-40).Sized(.9f), "gfx_basement_key").UsedFrom(1160, 730).PickUp("INV_BASEMENT_KEY");

        // a low table that he can walk behind
        var table = Table(240, 100).Put(Books(3, 7), 40, 112).Put(Items.Bottle(), -60, 112, .6f).Muted();
        At(1400, 826, table, "table");
        // A second drawing of the table in the same place, but over people.
        // ep1_bedroom_trigger_table shows it while somebody is in the area behind, and hides it
        // afterwards.
        At(1400, 826, table, "table_AP").Flat().OverPeople().Hidden();
        Spot("1300,670 1500,670 1500,800 1300,800").UsedFrom(1250, 780).Hotspot("INT_LOW_TABLE");
        Area("TRIGGER_TABLE", 1400, 762, 300, 60, new ep1_bedroom_trigger_table_Component());

        // Candle and armchair are handed over because they would otherwise stand before the house
        // front while he climbs.
        LedgeByNight(candle, Front(70, 1110, Armchair().Muted()).Size(1.5f));
        Walk = "130,676 240,676 280,700 1560,700 1800,790 1800,835 240,835";
        Runs(new ep1_room_Bedroom_Component { SpawnPoints = Spawns });
    }

    /// <summary>It comes to rest once he has looked at it, and begins again when he has seen that too.</summary>
    float HangerSwings(float time)
    {
        const float SecondsToRest = 3;
        // Both must hold: the thought is still missing and the game is interactive. During a
        // cutscene the hanger therefore settles too.
        var isForgotten = !LogicManager.HasThought("WARDROBE_DESC") && GameManager.Instance.Logic.CurrentState == LogicManager.LogicStates.Interactive;
        // At 60 steps a second each call takes away 1/180, so a full swing dies down in 3 seconds.
        // The change is added per call, so a second call in the same step would double the speed.
        hangerSwing = Math.Clamp(hangerSwing + (isForgotten ? 1 : -1) * World.Current.Step / SecondsToRest, 0, 1);
        return 12 * hangerSwing * MathF.Sin(time * MathF.PI);
    }

    /// <summary>Candlelight on the lining, whose pleats all run up to the crown.</summary>
    void Tent()
    {
        Mass(.62f, "760,100 840,100 1220,470 1220,670 380,670 380,470", low: .96f);
        // Nine pleats, each 32 wide at the foot and 96 apart: the first spans 406 to 438 and the
        // last 1174 to 1206, inside the lining's 380 to 1220.
        for (var pleat = -4; pleat <= 4; pleat++)
            Shadow($"800,100 {790 + pleat * 96},670 {822 + pleat * 96},670", .14f);
        Gleam(1040, 540, 520, 520, .7f, warm: true);
    }
}
