/*
 * Builds the attic: first the painted hull, from the far wall to the nearest rib, then the things
 * that can be used, and last the graph that runs the room. That graph, ep6_room_attic, and its
 * cutscene find the radio, the cable and Rizadavu by the names given here, so a name changed in
 * one place must change in the others.
 */
namespace Lantern.Rooms;

/// <summary>The roof is a hull turned over: rib behind rib up to one great port, whose light falls past the wireless.</summary>
public sealed class ep6_attic : ShipshapeRoom
{
    protected override void Build()
    {
        Mood = Ep6HouseMoods.Tar;
        Depth(back: 640, far: .66f, near: .92f, vanishing: 1060, tone: .12f);
        Backlight(1060, 300, 1200, .12f);
        Mass(.3f, "-9,-9 1929,-9 1929,1080 -9,1080", low: .6f, Cover.Planks);
        Mass(.6f, "540,640 ~590,420 ~780,220 1060,100 ~1340,220 ~1530,420 1580,640", low: .86f, Cover.Planks);
        Paving(Ground.Boards, "540,640 1580,640 1929,800 1929,1080 -9,1080 -9,880", .62f, .28f);
        Gleam(760, 520, 700, 500, .5f, warm: true);
        // Four copies of one rib, far to near: each is lower, larger and darker than the last, and
        // is pasted over it.
        foreach (var (y, size, tone) in new[] { (640, 1f, .3f), (690, 1.22f, .2f), (756, 1.5f, .11f), (836, 1.86f, .04f) })
            Paste(1060, y, Ep6Fittings.HullFrame(), tone, size);
        Gleam(440, 440, 600, 420, .3f, warm: true);
        Murk(960, 460, 1400, .75f);
        Ray("960,350 1170,330 1120,830 640,830", .4f, .3f);
        Paste(250, 810, Canvases().Muted(), .05f, .9f);
        Paste(1780, 800, Boxes().Muted(), .05f, .9f);

        Hang(300, 330, Ep6Fittings.Hammock()).Size(1.1f).UsedFrom(600, 740).Hotspot("INT_ATTIC_HAMMOCK");
        ServiceDoor<ep6_upCorridor>(1400);
        Hang(1060, 310, Ep6Fittings.Port(170)).UsedFrom(1060, 670).Hotspot("INT_ATTIC_WINDOW", new ep6_attic_door_window_inspect_Component());
        Spawn<ep6_window>(1060, 680);
        Telegraph(1230, 520, "INT_ATTIC_LEVER").Hotspot(new ep6_attic_switch_Component());
        // The floor that can be walked on. The UsedFrom points, the spawns and BesideTheDial all
        // lie inside it, and should stay there if it is reshaped.
        Walk = "580,664 1560,664 1640,835 440,835";

        // he works the wireless from the right, Rizadavu from the left
        Hang(770, 656, Crate(200));
        // The same point as the radio's UsedFrom, so he comes back from the close view to where he
        // stood.
        Spawn<ep6_radio>(890, 680, Left);
        // The state names matter: ep6_room_attic tests for "On" before it starts the hum, and the
        // cutscene sets "Off".
        var radio = Hang(770, 540, Wireless(on: false), "GFX_RADIO_BG").States(("Off", Wireless(on: false)), ("On", Wireless(on: true))).SharesSavedState();
        // A loose knob, hidden at first, with the same offset and scale as the one in Wireless, so
        // that it sits exactly on the spindle.
        Hang(770, 540, new Cut().Put(Radios.SwitchKnob(), 0, 146).Sized(.27f), "GFX_ATTIC_KNOB").Hidden();
        radio.AudibleWithin().UsedFrom(890, 680);
        radio.Hotspot("INT_RADIO", new ep6_attic_radio_inspect_Component());
        radio.AcceptsItems("CMB_RADIO", ("INV_COMPASS", "RADIO_COMPASS"));
        // Kept in a variable because its own hotspot needs it as Look_At. The group stays hidden
        // until Arrange enables it.
        var cable = Hang(690, 480, Ep6Fittings.Aerial(), "INT_CABLE").UsedFrom(600, 760);
        Group("CABLE", cable.Hotspot(new ep6_attic_cable_inspect_Component { Look_At = cable })).Hidden();
        // One pose ends the reach and begins the return, so the hand doesn't jump between the two
        // moves.
        var atDial = Pose.Reach with { Ahead = 36 };
        var figure = Bystander(630, 680, Regulars.Rizadavu, name: "GFX_RIZADAVU_ATTIC")
            .Does(new Move("dial touch", .5f, Pose.Idle, atDial), new Move("dial touch pong", .5f, atDial, Pose.Idle), new Move("idle", .3f, Pose.Idle))
            .Speaks();
        Group("RIZADAVU_ATTIC", figure).Hidden();
        Always(1, ManorNight.Over(BlackSheet("GFX_NIGHT", clear: true)));
        // Comes last, since it hands over the spawns and the radio made above.
        Runs(
            new ep6_room_attic_Component
            {
                SpawnPoints = Spawns,
                AudioSource = radio,
                BesideTheDial = Point(846, 678),
            }
        );
    }

    /// <summary>As it is seen from close by, and as it was left there.</summary>
    static Cut Wireless(bool on)
    {
        // The parts are placed at the cabinet's full size, and the whole is scaled to .27 at the
        // end. Off shows a bare spindle where On has the knob.
        var set = Radios.RadioCabinet(on).Put(Radios.RadioDial(8, 5, on), -220, 284).Put(Radios.RadioDial(3, 1, on), 220, 284);
        // The result can be dropped because Pair adds to the cut it is called on.
        set.Pair(new Cut().Put(Radios.RadioKnob(), 220, 121));
        return set.Put(on ? Radios.SwitchKnob() : Radios.BareSpindle(), 0, 146).Sized(.27f);
    }
}
