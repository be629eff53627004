namespace Lantern.Rooms;

/// <summary>The front of Zavavir's house, a painted flat on battens, with crows waiting along the fence.</summary>
public sealed class ep8_frontyard : RoomScene
{
    protected override void Build()
    {
        Width = 2600;
        Mood = Moods.Mist;
        Backlight(1500, 300, 1300, .8f);
        Meadow();

        Stand(200, GatePosts()).LeadsTo<ep8_hub2>().StandsOpen();
        Stand(1600, Facade(1100, 760));
        Stand(1600, FrontDoor()).LeadsTo<ep8_hall>(FrontDoor(open: true));
        Stand(2380, OpenArch()).LeadsTo<ep8_backyard>().StandsOpen();
        Stand(800, Fence(420).Repeat(4, (cut, i) => cut.Put(Crow(), i * 90 - 140, 150))).Hotspot("INT_FRONTYARD_CROWS");
        Hang(1300, 250, RoundWindow(70)).Hotspot("INT_FRONTYARD_WINDOW");

        // between the way in and all else; the way-point lies outside it
        Area("TRG_FRONTYARD_ARRIVAL", 480, 120, new ep8_frontyard_arrival_Component { move_right = Point(1150, 740) });

        Point(1600, 500).AudibleWithin().With(new QEV_vals_audiosource_Component());
        Runs(new ep8_frontyard_Component { SpawnPoints = Spawns });
    }
}
