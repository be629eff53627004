namespace Lantern.Rooms;

/// <summary>A greenhouse with two statues in it that are heard to move; without the lamp only its door can be seen.</summary>
public sealed class ep4_greenHouse : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(700, 300, 1200, .7f);
        Floor(Ground.Slabs);
        Stand(250, PlankDoor(open: true)).LeadsTo<ep4_frontyard>().StandsOpen();
        At(470, 680, DeadPlant()).Hotspot("INT_GREENHOUSE_PLANT");
        Stand(860, FanWindow(420, 560));
        Spot("740,200 980,200 980,560 740,560").Hotspot("INT_GLASS").Hidden();

        // his entry lies outside their area
        At(1130, 670, Mourner().Sized(.8f));
        At(1380, 670, Mourner().Sized(.5f));
        Spot("1060,380 1200,380 1200,670 1060,670").Hotspot("INT_STATUE1").Hidden();
        Spot("1320,480 1440,480 1440,670 1320,670").Hotspot("INT_STATUE2").Hidden();
        Area("trigger_statues", 1250, 560, new ep4_greenHouse_trigger_statues_Component()).TriggeredOnlyBy("Player").Hidden();

        At(1700, 700, Table(240, 150))
            .On(0, Ep4Finds.Vitriol().Sized(.7f), "vitriol")
            .Hidden()
            .Hotspot("INT_VITRIOL", new ep4_greenHouse_vitriol_react_Component());

        Darkness("darkness-no-lamp", 560);
        LitBy(Ep4Cast.varazaLamp);
        Runs(new ep4_room_greenHouse_Component { Spawpoints = Spawns });
    }
}
