namespace Lantern.Rooms;

/// <summary>The old monsignor's cell, in which he goes his round with his back to the door, and keeps his razor.</summary>
public sealed class ep2_monsignor : Ep2Cell
{
    protected override void Build()
    {
        Furnish().Hotspot("INT_ALTAR", new ep2_monsignor_altar_inspect_Component()).WithoutWalking();
        Stand(1720, PlankDoor(open: true)).LeadsTo<ep2_monsignorCorridor>().StandsOpen();
        for (var number = 1; number <= 3; number++)
            Crucifix(number, 280 + number * 200);
        Monsignor();

        // The game of the room: he is at the left and listens to the right. All his places lie well inside the near area,
        // razor and note outside it, each less than two seconds' walk from the door; the other area is the whole floor.
        var wayOut = Point(1700, 680);
        Area("trigger_near", 440, 880, new ep2_monsignor_trigger_close_Component { wp_left_the_room = wayOut }).TriggeredOnlyBy("Player").Hidden();
        Area("trigger_got_caught", 960, 1920, new ep2_monsignor_trigger_not_close_Component { wp_left_the_room = wayOut })
            .TriggeredOnlyBy("Player")
            .Hidden()
            .NotSaved();
        At(980, 650, Nightstand()).On(0, Ep2Items.Razor().Sized(.6f), "INT_RAZOR").Hidden().PickUp("INV_RAZOR", "RAZOR_TAKEN").UsedFrom(1090, 680);
        At(1250, 790, Note().Sized(1.4f), "INT_PRAYER_ACTIONS").Flat().Hidden().Hotspot(new ep2_monsignor_react_note_Component()).UsedFrom(1350, 790);

        Runs(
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

    void Monsignor()
    {
        var monsignor = Person(400, 730, Ep2Cast.monsignorold with { IsExtra = true }, Facing.Left, name: "monsignorold")
            .Does(new Move("Monsignorold-praying-left", .3f, Pose.Praying) { Facing = Facing.Left })
            .NotSaved();
        monsignor.Hotspot("INT_MONSIGNOR", new ep2_monsignor_monsignor_praying_inspect_Component()).WithoutWalking();
        monsignor.Talks("ACT_MONTSIGNOR_1", "ep2_old_verare_conversation_1").UsedFrom(540, 740).Hidden();
        Text(400, 250, name: "FT_MONSIGNOR", autohide: true).Object.SetParent(monsignor);
    }

    void Crucifix(int number, float x)
    {
        const float Nail = 300;
        const float Landing = 640;
        var crucifix = Hang(x, Nail, Ep2School.Crucifix(), $"crucifix-{number}");
        crucifix.State($"CrucifixDrop{number}", .3f, [Falling(time => time / .3f)]);
        crucifix.State($"IdleOutCrucifix{number}", .1f, [Falling(_ => 1)]);

        Cue Falling(Func<float, float> part) =>
            crucifix.Cue.Goes(time => new(x, Nail + (Landing - Nail) * part(time) * part(time))).Turns(time => 84 * part(time));
    }
}
