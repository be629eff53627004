namespace Lantern.Rooms;

/// <summary>The glass room at the top of the tower: a theatre's spotlight on a clockwork, and the post of its battery.</summary>
public sealed class ep7_lightRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 300, 1200, .9f);
        Floor();
        Wall(Cover.Plain);
        Hang(560, 480, SashWindow()).Hotspot("INT_LIGHTROOM_VIEW");

        // The double's climb ends on the anchor.
        Stand(240, OpenArch()).UsedFrom(300, 690).LeadsTo<ep7_lightHouseInt>().StandsOpen();
        Point(380, 690, "anchor").NotSaved();
        Double(380, 690, SecondSeasonCast.zizuvuraz, "GFX_CLIMBING_FAKE", Facing.Right, Ep7HillsCast.Steps("climbing_up", (-180, -40), (0, 0)));

        var (dark, lit) = (Ep7Hills.Spotlight(lit: false), Ep7Hills.Spotlight(lit: true));
        Hang(1000, 400, dark, "GFX_LIGHT")
            .States(("Off", dark), ("Rotor-on", dark), ("Light-on", lit), ("On", lit))
            .Hotspot("INT_LIGHT", new ep7_lightRoom_spotlight_inspect_Component())
            .AcceptsItems("CMB_LIGHT", ("INV_OIL", "WRONG_OIL_LIGHT"), ("INV_BATTERY", "WRONG_BATTERY_LIGHT"), ("INV_BATTERYCHARGED", "WRONG_BATTERY_LIGHT"));
        Stand(1000, Ep7Hills.Machinery())
            .UsedFrom(780, 690)
            .Hotspot("INT_MACHINERY", new ep7_lightRoom_machinery_inspect_Component(), new ep7_lightRoom_machinery_fixed_Component())
            .AcceptsItems(
                "CMB_MACHINERY",
                ("INV_CONTAINER", "WRONG_BOTTLE_MACHINERY"),
                ("INV_BRACE", "WRONG_BRACE_MACHINERY"),
                ("INV_BATTERY", "WRONG_BATTERY_LIGHT")
            );
        Stand(1540, Ep7Hills.BatteryPost()).Hotspot("INT_BATTERYPOST", new ep7_lightRoom_batterypost_inspect_Component()).AcceptsItems("CMB_BATTERYPOST_2");
        Spawn<ep7_lightroomBattery>(1400, 700);

        Hang(960, 460, Ep7Hills.Pipe(tied: false), "GFX_HOLE_LIGHTROOM").FixedToCamera().Hidden().NotSaved();
        Hang(960, 460, Ep7Hills.Pipe(tied: true), "GFX_HOLE_RIBBON").FixedToCamera().Hidden().NotSaved();
        Runs(new ep7_room_lightRoom_Component { SpawnPoints = Spawns }, new ep7_lightRoom_activate_lightHouse_event_Component());
    }
}
