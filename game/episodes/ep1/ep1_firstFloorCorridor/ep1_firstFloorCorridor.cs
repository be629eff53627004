/*
 * Builds the long upper corridor: a moonlit landing on the left, then three lighter bays that set
 * off the doors, and a lit way down at the far end. Door makes the ordinary doors, while Bathroom
 * and NailedDoor add those with more to them. The planks' fall and the heap they leave both read
 * the pulls table, so a change there moves both. Darkness and its trigger are built here in any
 * case, and ep1_room_firstFloorCorridor removes them when he carries a burning lantern.
 */
namespace Lantern.Rooms;

/// <summary>The corridor upstairs: a moonlit landing, and a black plant that has gone ahead into the dark, along the ceiling and over every door.</summary>
public sealed class ep1_firstFloorCorridor : RoomScene
{
    /// <summary>How large things on the wall are.</summary>
    const float Far = .74f;

    /// <summary>When each plank gives way, and how it comes to lie.</summary>
    static readonly (float At, float X, float Y, float Turn)[] pulls = [(1.05f, 2634, 716, 5), (2.15f, 2596, 730, -4), (3.25f, 2660, 744, 2)];

    protected override void Build()
    {
        Mood = Moods.Night;
        Width = 3560;
        Depth(back: 680, far: Far, near: .9f, tone: .12f);
        Backlight(460, 330, 1900, .1f);
        Paving(Ground.Boards, "0,680 3560,680 3560,1080 0,1080", .56f, .3f);
        var wall = WallAlong("0,680 3560,680", 940, .36f, .3f, Cover.Trellis, wainscot: 150);
        Rug(1960, 770, 2200, 84);
        // before everything that hangs or stands there
        Spot("760,500 1180,500 1180,835 760,835").UsedFrom(860, 780).AcceptsItems("CMB_DARK_CORRIDOR", ("INV_LANTERN_ON", "LANTERN_INTO_DARK"));
        FootstepArea("FS_CARPET", 1960, 770, 2200, 84);

        // the landing has a window; nothing beyond it has
        Gleam(480, 400, 1100, 1000, .5f);
        // The wall takes its place as a fraction of its length: 440 of 3560 puts the light where
        // the window is pasted below.
        Shine(wall, 440 / 3560f, 120, FanWindow(560, 720), reach: .3f, aside: .12f, power: .6f);
        Paste(440, 592, FanWindow(560, 720).AtNight().Unlit(), .05f, .74f);
        Paste(350, 190, new Cut().Tone(1).Oval(0, 0, 38), 1);
        // This bay runs from 1080 to 1720 and holds both bathroom doors at 1290 and 1580. The
        // hangings frame the bedroom door and the ancestor, and the last bay frames the nailed
        // door and the office.
        Outside(Moods.Verdigris, () => Bay(1400, 640, Cover.Tiles));
        Outside(Moods.Claret, () => Hangings(2130));
        Bay(2850, 620, Cover.Stone);
        Ray("2964,680 3100,680 3160,850 2800,850", .6f, .1f, warm: true);
        Paste(800, 110, ManorUpstairs.Creeper(2400), .02f);
        Spot("240,120 440,40 590,90 590,560 350,560 240,560").UsedFrom(470, 726).Hotspot("INT_FAN_WINDOW");
        At(330, 720, Stairwell()).UsedFrom(410, 740).LeadsTo<ep1_hall>().StandsOpen();
        At(710, 700, ManorUpstairs.InkPlant()).Tone(.02f).UsedFrom(590, 724).Hotspot("INT_PLANT_UPSTAIRS");

        Bathroom();
        Door<ep1_bedroom>(2020);
        Hang(2270, 540, ManorUpstairs.Ancestor())
            .Size(.86f)
            .UsedFrom(2130, 730)
            .Hotspot("INT_ANCESTOR")
            .Refuses(("INV_RAG_WITH_THINNER", "THINNER_WITH_ANCESTOR"), ("INV_THINNER", "THINNER_WITH_ANCESTOR"));
        NailedDoor();
        // Door sets the place to stand 115 to the left, here at 2915.
        Door<ep1_office>(3030, Locked("OFFICE_LOCKED"))
            .AcceptsItems(
                "CMB_DOOR_UPSTAIRS_OFFICE",
                ("INV_HAIRPIN", "OFFICE_WITH_HAIRPIN"),
                ("INV_CROWBAR", "OFFICE_WITH_CROWBAR"),
                ("INV_BASEMENT_KEY", "OFFICE_WITH_KEY")
            );

        // the servants' way down
        LitWay<ep1_baseFloorCorridor>(3390, 680, Lancet(180, 480));
        Ray("3330,680 3450,680 3500,840 3280,840", .4f, .1f);

        // whoever has no light stays on the landing, too far from the first door to try it
        Darkness("Darkness_firstFloorCorridor", 680);
        // wpHall is where TurnBack sends him, on the landing. The names of the darkness and of
        // this area are the ones that the room graph disables.
        Area("Trigger_darkness", 930, 140, new ep1_firstFloorCorridor_trigger_darkness_Component { wpHall = Point(590, 760) });
        Point(560, 770, "sp_lantern").With(new SpawnPoint { LookAtDirection = SpawnPoint.LookAtDirections.Left });
        LitBy(Ep1Cast.varazaLamp);

        Front(3560, 0, Cobweb(300)).Flip();
        Walk = "120,704 3460,704 3460,835 120,835";
        Runs(new ep1_room_firstFloorCorridor_Component { SpawnPoints = Spawns });
    }

    /// <summary>A pale alcove under a pointed arch, so that he and the doors have something to be dark against.</summary>
    void Bay(float x, float width, Cover cover)
    {
        // For x 1400 and width 640 this gives 1080 and 1720. The first shape is dark and reaches
        // 22 further on both sides, so that a rim is left round the pale one; painted the other
        // way about, it would cover the alcove.
        var (left, right) = (x - width / 2, x + width / 2);
        Mass(.1f, $"{left - 22},682 {left - 22},280 ~{left + 70},110 {x},10 ~{right - 70},110 {right + 22},280 {right + 22},682");
        Mass(.52f, $"{left},680 {left},286 ~{left + 86},126 {x},36 ~{right - 86},126 {right},286 {right},680", low: .88f, cover);
    }

    void Hangings(float x)
    {
        Mass(.5f, $"{x - 340},680 {x - 340},-20 {x + 340},-20 {x + 340},680", low: .86f, Cover.Paper);
        Paste(x - 370, -10, Drape(150, 690), .1f);
        Paste(x + 370, -10, Drape(150, 690), .1f).Flip();
    }

    /// <summary>Two doors, a light behind them, and water that has found its way out.</summary>
    void Bathroom()
    {
        Mass(.82f, "1250,682 1370,682 ~1430,700 ~1380,716 ~1290,712 ~1220,720 ~1190,702", low: .66f);
        Spot("1190,690 1430,690 1430,722 1190,722").UsedFrom(1160, 726).Hotspot("INT_BATH_WATER").Refuses(("INV_RAG", "RAG_WITH_BATH_WATER"));
        Hang(1290, 300, ManorUpstairs.Fanlight(200));
        var door = Stand(1290, PanelDoor()).UsedFrom(1160, 726);
        door.Hotspot("INT_BATHROOM", new ep1_firstFloorCorridor_react_lockedDoor_Component());
        door.AcceptsItems(
            "CMB_BATHROOM",
            ("INV_CROWBAR", "BATHROOM_WITH_TOOL"),
            ("INV_HAIRPIN", "BATHROOM_WITH_TOOL"),
            ("INV_HAMMER", "BATHROOM_WITH_TOOL"),
            ("INV_BASEMENT_KEY", "BATHROOM_WITH_KEY"),
            ("INV_GOLDEN_KEY", "BATHROOM_WITH_GOLDEN_KEY")
        );
        Stand(1580, new Cut().Put(PanelDoor(130, 420), flip: true)).UsedFrom(1470, 712).Hotspot("INT_BATHROOM2", new ep1_firstFloor_Component());
    }

    void NailedDoor()
    {
        // The real door waits hidden behind the planks at the same x.
        // ep1_firstfloorcorridor_door_inspect names it together with the planks' hotspot.
        Door<ep1_guestRoom>(2720, Locked("NAILED_DOOR_LOCKED"))
            .Hidden()
            .AcceptsItems("CMB_DOOR_FIRSTFLOORCORRIDOR_GUESTROOM", ("INV_BASEMENT_KEY", "NAILED_DOOR_WITH_KEY"));
        var planks = Stand(2720, Planks(), "INT_PLANKS");
        planks
            .UsedFrom(2600, 712)
            .Hotspot(
                "INT_DOOR_FIRSTFLOOR_CORRIDOR_GUESTROOM",
                new ep1_firstfloorcorridor_door_inspect_Component { SENTENCE = "NAILED_DOOR_DESC", DoLookAt = true }
            )
            .Refuses(("INV_CROWBAR", "PLANKS_WITH_CROWBAR"));
        // One drawing more than there are pulls, since the number of pulls already past is the
        // index: 0 before 1.05 seconds, 1 after it, 2 after 2.15, and 3, the empty cut, after
        // 3.25.
        Cut[] nailed = [Planks(), Planks(nailed: 2), Planks(nailed: 1), new()];
        // Each falling plank appears at the moment when the nailed drawing loses one. The numbers
        // 420, 498 and 596 are the heights from which they drop.
        var pries = During(
            "PriesPlanksOff",
            7,
            planks.Cue.Looks(time => nailed[pulls.Count(pull => time > pull.At)]),
            Drops(420, 0),
            Drops(498, 1),
            Drops(596, 2)
        );
        // the last one is heard from the graph
        foreach (var pull in pulls[..2])
            pries.Sounds("PriesPlanksOff", pull.At - .45f, "FX_PLANK_OFF");
        // The heap hangs at 2630, 760 and is drawn at the wall's scale, so each offset is divided
        // by Far to cancel that. The first plank, at 2634, 716, becomes about 5.4 across and 59.5
        // up.
        var fallen = new Cut();
        foreach (var (_, x, y, turn) in pulls)
            fallen.Put(LoosePlank(), (x - 2630) / Far, (760 - y) / Far, turn: turn);
        Hang(2630, 760, fallen.Put(Items.Crowbar(), 150, 20, 1.1f, 100), "gfx_planks_fallen").Hidden();
    }

    /// <summary>A plank that he has levered off.</summary>
    Cue Drops(float y, int plank)
    {
        // floor is the y at which the plank comes to lie, and turn its final angle.
        var (at, x, floor, turn) = pulls[plank];
        // It falls by 900 times the square of the time since the pull, and the smaller of that and
        // floor stops it. The first plank drops from 420 to 716 in about .57 seconds. Max holds
        // the time at 0 before the pull, where squaring a negative would move it too. It tips to
        // 34 in .3 seconds and then turns to its resting angle by .6.
        return Hang(2720, y, LoosePlank())
            .Cue.Seen(at, 6.9f, .01f)
            .Goes(time => new(float.Lerp(2720, x, Easing.Between(time, at, at + .5f)), MathF.Min(y + 900 * MathF.Pow(MathF.Max(0, time - at), 2), floor)))
            .Turns(time => 34 * Easing.Between(time, at, at + .3f) + (turn - 34) * Easing.Between(time, at + .3f, at + .6f));
    }

    /// <summary>With its handle on the side from which he comes.</summary>
    ObjectBuilder Door<TRoom>(float x, params GraphComponent[] graphs)
        where TRoom : RoomScene =>
        Stand(x, new Cut().Put(PanelDoor(), flip: true)).UsedFrom(x - 115, 712).LeadsTo<TRoom>(new Cut().Put(PanelDoor(open: true), flip: true), graphs);
}
