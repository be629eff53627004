/*
 * Lays out the close-up of battery and switch and gives each its graph. Both hold two pictures
 * under state names, and ep7_lightRoom_spotlight_react reads and sets the switch's Off and On.
 * Several spots share the outline of the shelf, and graphs enable or disable them by name as the
 * battery goes. ep7_room_lightroomBattery runs the room itself.
 */
namespace Lantern.Rooms;

/// <summary>A slate board before the night: a battery in its niche, a great switch, and "GO?" in chalk.</summary>
public sealed class ep7_lightroomBattery : CloseUp
{
    protected override void Build()
    {
        const string Shelf = "640,340 960,340 960,690 640,690";
        (Mood, Glare) = (Ep7Lamp.Gods, .2f);
        Heavens(1500, 760, .3f, .9f);
        Billows(.3f, "-60,-60 1980,-60 1980,260 1500,210 1000,150 500,230 -60,180", low: .48f, puff: 56);
        Mass(.56f, "-9,600 ~500,720 ~1300,760 1929,640 1929,1090 -9,1090", low: .7f);
        Mass(.4f, "-9,760 ~600,860 ~1400,880 1929,790 1929,1090 -9,1090", low: .2f);
        Paste(960, 1080, new Cut().Pair(new Cut().Taper(44, 30, "760,0 ~750,700 640,1100")).Line(16, "-970,760 ~0,820 970,760").Box(-60, 0, 120, 320), .05f);
        Paste(960, 800, new Cut().Accent.Line(18, "250,20 ~230,-70 ~-200,-130 ~-600,20 ~-760,420 -980,640"), .1f);
        Paste(960, 800, Ep7Lamp.Board().Put(Ep7Lamp.Doubt(), 300, 516), .06f);
        var flat = Ep7HillItems.Battery(charged: false).Sized(3.4f);
        var battery = Hang(790, 538, flat, "GFX_BATTERY")
            .Tone(.05f)
            .States(("Flat", flat), ("Charged", Ep7HillItems.Battery(charged: true).Sized(3.4f)))
            .SharesSavedState();
        // Answers while the flat battery is there; taking it disables this spot and enables
        // INT_NO_BATTERY on the same shelf.
        Spot(Shelf).Hotspot("INT_BATTERY", new ep7_lightroomBattery_battery_react_Component()).Highlights(battery);
        Spot(Shelf).Hotspot("INT_NO_BATTERY").Hidden();
        Spot(Shelf).Hotspot("INT_BATTERY_CHARGED").Highlights(battery).Hidden().TakesTurns();
        // The same name is the target of SendCombineEvent in ep7_room_lightroomBattery, for a
        // battery chosen before he came in.
        Spot(Shelf).AcceptsItems("CMB_BATTERYPOST");
        var (off, on) = (Ep7Lamp.KnifeSwitch(on: false), Ep7Lamp.KnifeSwitch(on: true));
        Hang(1230, 530, off, "GFX_BATTERY_SWITCH")
            .Tone(.08f)
            .States(("Off", off), ("On", on))
            .SharesSavedState()
            .Hotspot("INT_BATTERY_SWITCH", new ep7_lightRoom_spotlight_react_Component());
        WayBack<ep7_lightRoom>();
        Runs(new ep7_room_lightroomBattery_Component());
    }
}
