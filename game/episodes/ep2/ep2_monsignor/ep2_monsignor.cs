namespace Lantern.Rooms;

/// <summary>The old man goes his round in a vault of candlelight; outside it, where one is safe, the moon points at his razor.</summary>
public sealed class ep2_monsignor : Ep2Cell
{
    static readonly Pose listening = Pose.Idle with { Lean = 10, Nod = -18, NearHand = new(34, 44) };

    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Depth(back: 640, far: .78f, near: 1.02f, vanishing: 900, tone: .12f);
        Backlight(1330, 130, 1200, .1f);
        ColdHalf();
        Outside(Moods.Tallow, WarmHalf);
        ShadowOnWall("Monsignorold", 170, 642, 1.5f, .3f);

        At(190, 700, Ep2Penance.Shrine()).Hotspot("INT_ALTAR", new ep2_monsignor_altar_inspect_Component()).WithoutWalking();
        LitWay<ep2_monsignorCorridor>(1720, 640, Lancet(200, 600)).UsedFrom(1700, 664);
        Hang(1420, 190, Ep2Penance.Loophole()).Size(1.2f).Hotspot("INT_CELL_WINDOW").WithoutWalking();
        // the first falls between the two who pray, the last behind the inspector's back
        Crucifix(1, 556, 370);
        Crucifix(2, 340, 400);
        Crucifix(3, 746, 410);
        Walk = "300,654 1830,654 1860,835 300,835";
        Monsignor();

        // The game of the room: he is at the left and listens to the right. All his places lie well inside the near area,
        // razor and note outside it, each less than two seconds' walk from the door; the other area is the whole floor.
        var wayOut = Point(1700, 680);
        Area("trigger_near", 440, 880, new ep2_monsignor_trigger_close_Component { wp_left_the_room = wayOut }).Hidden();
        Area("trigger_got_caught", 960, 1920, new ep2_monsignor_trigger_not_close_Component { wp_left_the_room = wayOut }).Hidden().NotSaved();
        At(1030, 664, Ep2Penance.ShavingStand());
        At(1050, 665, Ep2Items.Razor().Sized(.85f).Tipped(-12).Raised(158), "INT_RAZOR").Flat().Hidden().PickUp("INV_RAZOR", "RAZOR_TAKEN").UsedFrom(1180, 690);
        At(1250, 790, Note().Sized(1.4f), "INT_PRAYER_ACTIONS").Flat().Hidden().Hotspot(new ep2_monsignor_react_note_Component()).UsedFrom(1350, 790);

        Runs(
            new ep2_monsignor_event_first_step_Component(),
            new ep2_room_monsignor_Component
            {
                Spawpoints = Spawns,
                wp_varaza = Point(1150, 750),
                wp_playing_prey = Point(640, 790),
                wp_pray = Point(400, 730),
                wp_1 = Point(560, 660),
                wp_2 = Point(690, 740),
            }
        );
    }

    void ColdHalf()
    {
        Mass(.14f, "800,-9 1929,-9 1929,640 800,640", low: .62f, Cover.Plaster);
        Paving(Ground.Slabs, "-9,640 1929,640 1929,1089 -9,1089", .48f, .26f);
        Paste(1300, 570, Ep2Penance.Crosses(4, 3, 90), .16f);
        Murk(1250, 520, 900, .8f);
        Ray("1364,130 1480,246 1240,640 900,640 900,500", .5f, .8f);
        Gleam(1090, 690, 620, 170, .8f);
        Ray("1640,640 1800,640 1880,860 1440,860", .4f, 0);
    }

    /// <summary>Its floor is the near area: where the light is warm, he notices anybody.</summary>
    void WarmHalf()
    {
        Mass(.03f, "-9,-9 900,-9 900,730 -9,730");
        Vault(110, 810, 30);
        Gleam(170, 500, 900, 900, .55f, warm: true);
    }

    void Monsignor()
    {
        var monsignor = Person(400, 730, Ep2Cast.monsignorold with { IsExtra = true }, Facing.Left, name: "monsignorold")
            .Does(
                new Move("Monsignorold-praying-left", .3f, Pose.Praying) { Facing = Facing.Left },
                new Move("Monsignorold-listening", .5f, Pose.Idle, listening) { Facing = Facing.Right }
            )
            .NotSaved();
        monsignor.Hotspot("INT_MONSIGNOR", new ep2_monsignor_monsignor_praying_inspect_Component()).WithoutWalking();
        monsignor
            .Talks("ACT_MONTSIGNOR_1", "ep2_old_verare_conversation_1")
            .UsedFrom(540, 740)
            .Hidden()
            .Refuses(("INV_BIBLE", "BIBLE_ON_MONSIGNOR"), ("INV_TIDELOG", "TIDELOG_ON_MONSIGNOR"), ("INV_MORPHINE", "MORPHINE_ON_MONSIGNOR"));
        Text(400, 250, name: "FT_MONSIGNOR", autohide: true).Object.SetParent(monsignor);
    }

    void Crucifix(int number, float x, float nail)
    {
        const float Landing = 664;
        // the wall has kept its colour behind it
        Outside(Moods.Tallow, () => Paste(x, nail, Ep2Penance.Crucifix().Silhouette(), .86f, Picture.SizeAt(Picture.WallFoot)));
        var crucifix = Hang(x, nail, Ep2Penance.Crucifix(), $"crucifix-{number}");
        crucifix.State($"CrucifixDrop{number}", .3f, [Falling(time => time / .3f)]);
        crucifix.State($"IdleOutCrucifix{number}", .1f, [Falling(_ => 1)]);

        Cue Falling(Func<float, float> part) =>
            crucifix.Cue.Goes(time => new(x, nail + (Landing - nail) * part(time) * part(time))).Turns(time => -84 * part(time));
    }
}
