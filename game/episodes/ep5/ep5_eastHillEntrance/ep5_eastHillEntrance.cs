namespace Lantern.Rooms;

/// <summary>The asylum's gate on its hill, with a boy who sells papers to nobody.</summary>
public sealed class ep5_eastHillEntrance : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1200, 300, 1200);
        Meadow();
        Stand(760, Fence(700, 300));
        Stand(1740, Fence(500, 300));
        Paste(1300, 560, Mansion(), .5f, .5f);
        LeftEdge.LeadsTo<ep5_map>(null, new ep5_easthillentrance_doors_to_map_Component());
        Spawn<ep5_chapterTitle>(180, 740);
        Stand(1300, Gate(320, 460)).LeadsTo<ep5_frontyard>().StandsOpen();
        Stand(1040, Pedestal()).Hotspot("INT_VISITING_HOURS");

        // the second way down has an entry of its own
        At(1800, 800, Treads(3), "DOOR_ENTRANCE_STEPS")
            .Flat()
            .LeadsTo<ep5_map>(null, new ep5_easthillentrance_doors_to_map_Component { flag_parameter = "_steps" })
            .StandsOpen();
        Spawn("ep5_map_steps", 1660, 800, Left);

        var kid = Bystander(760, 700, Ep5Cast.Kid, Facing.Left, name: "ACT_NEWSPAPERKID").Keeps(new("Extra", .4f, Pose.Reach), new("Talk", .3f, Pose.Idle));
        kid.Talks("ACT_NEWSPAPERKID", "ep5_NewspaperKid1", new ep5_easthillentrance_actor_newspaperkid_Component { NewspaperKid_Look_At = kid });
        kid.AcceptsItems("CMB_NEWSPAPERKID");
        Text(760, 420, 36, autohide: true)
            .With(new ep5_easthillentrance_floatingtext_newspaperkid_Component { NEWSPAPERKID_PHRASES = ["KID_CRY_1", "KID_CRY_2", "KID_CRY_3"] });

        Runs(new ep5_room_eastHillEntrance_Component { Spawn_Points = Spawns, WayPointFirstTime = Point(460, 750) });
    }
}
