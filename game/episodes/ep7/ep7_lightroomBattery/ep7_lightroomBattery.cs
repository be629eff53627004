namespace Lantern.Rooms;

/// <summary>A close-up of the battery's shelf and the switch beside it.</summary>
public sealed class ep7_lightroomBattery : CloseUp
{
    protected override void Build()
    {
        const string Shelf = "640,340 960,340 960,690 640,690";
        Mood = Moods.Mist;
        Backlight(960, 400, 1000, .8f);
        Wall(Cover.Plain);
        Hang(960, 800, new Cut().Box(-460, 0, 920, 640, 12).Lift.Box(-360, 80, 400, 30));
        var battery = Hang(800, 520, Ep7HillItems.Battery(charged: false).Sized(3), "GFX_BATTERY");
        Spot(Shelf).Hotspot("INT_BATTERY", new ep7_lightroomBattery_battery_react_Component()).Highlights(battery);
        Spot(Shelf).Hotspot("INT_NO_BATTERY").Hidden();
        Spot(Shelf).Hotspot("INT_BATTERY_CHARGED").Highlights(battery).Hidden().TakesTurns();
        Spot(Shelf).AcceptsItems("CMB_BATTERYPOST");
        var (off, on) = (Ep7Hills.KnifeSwitch(on: false), Ep7Hills.KnifeSwitch(on: true));
        Hang(1200, 520, off, "GFX_BATTERY_SWITCH")
            .States(("Off", off), ("On", on))
            .Hotspot("INT_BATTERY_SWITCH", new ep7_lightRoom_spotlight_react_Component());
        WayBack<ep7_lightRoom>();
        Runs(new ep7_room_lightroomBattery_Component());
    }
}
