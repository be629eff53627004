namespace Lantern.Rooms;

/// <summary>The gravel before the asylum, and the way round to the back.</summary>
public sealed class ep5_frontyard : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 300, 1200);
        Meadow();
        Stand(960, HouseFront());
        LeftEdge.LeadsTo<ep5_eastHillEntrance>();
        Stand(960, FrontDoor()).LeadsTo<ep5_hall>(FrontDoor(open: true));
        RightEdge.LeadsTo<ep5_backyard>();
        At(520, 680, Bench()).Hotspot("INT_YARD_BENCH");
        At(1420, 690, Wheelchair()).Hotspot("INT_YARD_WHEELCHAIR");
        Runs(new ep5_room_frontyard_Component { Spawn_Points = Spawns });
    }
}
