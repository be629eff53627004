/*
 * Builds the bedroom for more than one state of the story, with props that share a place and are
 * shown by turns. The shut window and the raised one, the two morphine hotspots and the praying
 * Agnes are all made here, and what belongs to a later state starts hidden. The named points and
 * the text are there for graphs to use. Moonlight paints the view through the panes and the light
 * they throw on the floor.
 */
namespace Lantern.Rooms;

/// <summary>Three beds stand veiled in the dark like three more nuns, and the living one is black against a window full of sea.</summary>
public sealed class ep2_nunsBedroom : RoomScene
{
    const string Panes = "1330,60 1770,60 1770,580 1330,580";

    protected override void Build()
    {
        Mood = Moods.Midnight;
        Depth(back: 660, far: .72f, near: .9f, vanishing: 1300, tone: .12f);
        Backlight(1550, 300, 1400, .3f);
        Mass(.16f, "-9,-9 1929,-9 1929,660 -9,660", low: .52f, cover: Cover.Plaster);
        Paving(Ground.Boards, "-9,660 1929,660 1929,1090 -9,1090", .5f, .3f);
        Murk(1300, 460, 1500, .8f);
        Moonlight();
        // The strips hang over the three beds below, and so use the same x for each.
        foreach (var x in new[] { 520, 760, 970 })
            Paste(x, 220, new Cut().Box(-2, 0, 4, 230), .45f);
        Ray("200,662 340,662 560,860 240,860", .5f, 0, warm: true);
        Walk = "70,672 1840,672 1860,835 200,835 200,700 70,700";

        LitWay<ep2_firstFloorCorridor>(260, 664, DoorAjar(200, 460).Unlit()).UsedFrom(270, 690);
        At(520, 676, Ep2Convent.VeiledBed()).Size(1.2f).Tone(.04f);
        // Only the middle bed carries a hotspot, and it answers for all three.
        At(760, 674, Ep2Convent.VeiledBed()).Size(1.06f).UsedFrom(860, 730).Hotspot("INT_NUNS_BEDS").Refuses(("INV_CUTTER", "CUTTER_ON_BEDS"));
        At(970, 670, Ep2Convent.VeiledBed()).Size(.92f).Tone(.14f);

        Mass(.9f, "1100,440 1100,320 ~1125,262 1180,236 ~1235,262 1260,320 1260,440", low: .66f);
        Gleam(1180, 380, 380, 380, .6f, warm: true);
        Hang(1180, 440, Ep2Convent.MedicineShelf());
        var morphine = Hang(1176, 440, Ep2Items.Morphine().Darker(.15f), "gfx_morphine").UsedFrom(1085, 706);
        morphine.Hotspot("INT_MORPHINE", new QEV_interactive_inspect_Component { SENTENCE = "MORPHINE_ON_SHELF" });
        // A second hotspot on the same bottle, hidden at first. While INT_MORPHINE is the one
        // shown, the bottle can only be looked at.
        morphine.Hotspot("INT_MORPHINE2", new ep2_nunsBedroom_react_morphine_Component()).Hidden();

        // shut while she stands before it, and raised when she has gone
        Hang(1550, 580, Ep2Convent.Sash(440, 520), "INT_NUNS_WINDOW")
            .TrueSize()
            .Tone(.04f)
            .UsedFrom(1690, 710)
            .Hotspot()
            .Refuses(("INV_ROCK", "ROCK_ON_WINDOW"), ("INV_FISHINGNET", "FISHINGNET_ON_WINDOW"));
        // It has the place and size of the shut sash, so that one can be changed for the other
        // without a jump. Only this one leads out to ep2_window.
        Hang(1550, 580, Ep2Convent.Sash(440, 520, raised: true), "DOOR_NUNSBEDROOM_WINDOW")
            .TrueSize()
            .Tone(.04f)
            .UsedFrom(1420, 716)
            .LeadsTo<ep2_window>(null, new ClimbAway_Component { To = "ep2_window", Movement = "OverSill" })
            .StandsOpen()
            .Refuses(("INV_FISHINGNET", "FISHINGNET_IN_BEDROOM"))
            .Hidden();

        // She stands before the window, so the fishing net gets the same answer from her as from
        // the shut sash.
        Person(1490, 690, Ep2Cast.sisterJudith, Facing.AwayRight, name: "SISTER_JUDITH_NB")
            .UsedFrom(1350, 720)
            .Talks("ACT_SISTERJUDITH_NB", "ep2_sister_judith")
            .AcceptsItems(
                "CMB_SISTERJUDITH",
                ("INV_MUSICBOX", "MUSICBOX_ON_JUDITH"),
                ("INV_LUCKYCOIN", "COIN_ON_JUDITH"),
                ("INV_POSTCARD", "POSTCARD_ON_JUDITH"),
                ("INV_LETTERS", "LETTERS_ON_JUDITH"),
                ("INV_FISHINGNET", "FISHINGNET_ON_WINDOW")
            );
        // Keeps others from walking through her: it reaches 45 to either side of her x, 1490, and
        // from 668 to 702 in depth around her 690.
        Obstacle("NavObstacle", "1445,668 1535,668 1535,702 1445,702").NotSaved();
        Point(1490, 690, "LOOK_AT_SISTERJUDITH");
        Point(1220, 800, "wp_cs");

        // she goes out into the light of the door
        Point(264, 674, "wp_nun");
        Paste(0, 900, Ep2Convent.Pier(), .03f);
        // A second pier at the place of the pasted one, drawn over people when it is shown. Its
        // size, about 1.39, undoes the .72 that Depth gives to things at the back wall.
        Hang(0, 900, Ep2Convent.Pier(), "fg_wall").Size(1 / .72f).Tone(.03f).OverPeople().Hidden();

        var agnes = Bystander(800, 800, Ep2Cast.sisterAgnes, Facing.Right, Pose.Praying, "gfx_agnes_praying");
        // The group puts Agnes and her talk under one name and hides them together, so a graph can
        // bring both in at once.
        Group(
                "ACT_AGNES_NB",
                agnes,
                agnes
                    .Talks("ACT_AGNES_PRAYING", "", new ep2_nunsBedroom_actor_logic_sister_agnes_Component())
                    .Refuses(("INV_BIBLE", "BIBLE_ON_PRAYER"), ("INV_MORPHINE", "MORPHINE_ON_PRAYER"))
            )
            .Hidden();

        Runs(new ep2_room_nunsBedroom_Component { Spawpoints = Spawns, AGNES_FT = Text(660, 400, autohide: true) });
    }

    /// <summary>The sea, the drainpipe outside, and the panes on the floor.</summary>
    void Moonlight()
    {
        // The view is cut to the shape in Panes, and is painted under its own moonlit mood instead
        // of the room's.
        Inset(1550, 320, 0, Panes, () => Outside(Moods.Moonlight, () =>
            {
                Heavens(1500, 450, .5f, .92f, stars: 300);
                Moon(1500, 250, 70);
                Sea(450, 600);
                Paste(1690, 500, Ep2Plumbing.Hopper().Put(Ep2Plumbing.Spout(), 14, 140), .26f, .5f);
            }));
        Ray("1330,60 1330,580 760,860 420,720", .26f, 0);
        // The patches lie 150 apart at the wall and 240 apart at the front, so they spread as they
        // come nearer. The first runs from 1290-1428 down to 900-1120, the last from 1590-1728
        // down to 1380-1600.
        for (var pane = 0; pane < 3; pane++)
            Ray($"{1290 + pane * 150},684 {1428 + pane * 150},684 {1120 + pane * 240},860 {900 + pane * 240},860", .7f, .3f);
    }
}
