namespace Lantern.Rooms;

/// <summary>The tiled hall, where a guard sits before the archive.</summary>
public sealed class ep5_hall : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Verdigris;
        Backlight(960, 300, 1200);
        Floor(Ground.Tiles);
        Wall(Cover.Tiles, 130);
        LeftEdge.LeadsTo<ep5_frontyard>();
        Doorway<ep5_zizuvurazOffice>(380);
        Doorway<ep5_recreationWard>(720);
        Hang(990, 380, Clippings()).Hotspot("INT_HALL_RULES");
        Stand(1680, PanelDoor(), "DOOR_HALL_ARCHIVE_FAKE").LeadsTo<ep5_archive>(null, Locked("ARCHIVE_WATCHED"));
        Stand(1680, PanelDoor(), "DOOR_HALL_ARCHIVE").Hidden().LeadsTo<ep5_archive>(PanelDoor(open: true));
        Guards();

        // the area spans the whole depth; he is addressed, and sends people back, on its near side
        var watched = Area(
                "TRG_HALLGUARD",
                1460,
                80,
                new ep5_hall_trigger_hallGuard_Component { HallGuardFloatingText = Text(1270, 330, 36, autohide: true), WayPoint = Point(1280, 760) }
            )
            .TriggeredOnlyBy("Player");
        Runs(new ep5_room_hall_Component { Spawn_Points = Spawns, Trigger_hallGuard = watched });
    }

    void Guards()
    {
        At(1290, 668, Chair()).Flip().Flat();
        var seated = Bystander(1270, 672, Ep5Cast.HallGuard, Facing.Left, Pose.Seated, "ACT_HALLGUARD")
            .Keeps(
                new("Guarding", .4f, Pose.Seated),
                new("GuardingLookingBack", .4f, Pose.Seated with { Back = 1 }),
                new("Distracted", .5f, Pose.Seated with { Nod = 24, Lean = 10 }),
                new("Standing", .4f, Pose.Idle)
            );
        seated.Talks("ACT_HALLGUARD", "ep5_Hallguard", new ep5_hall_hallguard_actor_Component());
        seated.AcceptsItems("CMB_HALLGUARD", ("INV_MEDAL", "GUARD_WITH_MEDAL"), ("INV_LOCKERKEY", "GUARD_WITH_KEY"));
        var standing = Bystander(1200, 690, Ep5Cast.StandingGuard, Facing.Left, name: "ACT_HALLGUARD2").Hidden();
        standing.Talks("ACT_HALLGUARD2", "ep5_hallguard_standing", new ep5_hall_hallguard_actor_Component());
        standing.AcceptsItems("CMB_HALLGUARD2");
    }
}
