namespace Lantern.Rooms;

/// <summary>The mouth of the sewer: a ledge under dripping pipes, which leads left into the dark.</summary>
public sealed class ep3_sewerPipes : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(1560, 380, 900, .85f);
        Floor(Ground.Slabs);
        Stand(960, Vault(900));
        Murk(1600, 500, 1000);

        Stand(1660, OpenArch()).LeadsTo<ep3_sewerEntrance>().StandsOpen();
        Hang(1280, 330, Rail(420)).Hotspot("INT_SEWER_PIPES");

        // the dark lies to his left, and the area crosses the whole ledge before it
        Area("trigger_lamp_filter", 760, 120, new ep3_sewerPipes_trigger_lamp_filter_Component { wp_lamp_filter = Point(1020, 740) })
            .TriggeredOnlyBy("Player");
        Stand(220, OpenArch(), "DOOR_SEWERPIPES_SEWERCORRIDOR").Hidden().LeadsTo<ep3_sewerCorridor>().StandsOpen();

        Runs(new ep3_room_sewerPipes_Component { Spawpoints = Spawns });
    }
}
