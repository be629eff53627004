namespace Lantern.Rooms;

/// <summary>The classroom on the morning after: two boys at the rostrum, and one who sits very still.</summary>
public sealed class ep3_classroomRMB : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(960, 300, 1100);
        Floor();
        Wall(Cover.Plain, 150);
        Stand(300, Rostrum());
        Hang(960, 360, SashWindow());
        Bystander(480, 730, Ep3Cast.student1).Speaks();
        Person(740, 730, Ep3Cast.zavavir, Facing.Left, name: "gfx_zavavirrmb")
            .Does(new Move("Points", .4f, Pose.Idle, Pose.Reach with { NearHand = new(132, -6) }) { Facing = Facing.Right })
            .Speaks();
        At(1450, 700, SchoolDesk());
        Bystander(1380, 730, Ep3Cast.varazaRmb, Facing.Left, name: "gfx_varazaRmb")
            .Does(new Move("VarazaRmbIdleUpRight", 1, Pose.Idle with { Nod = 18 }) { Facing = Facing.AwayRight })
            .Speaks();
        Flash(white: true);
        Runs(new ep3_room_classroomRMB_Component { wp_zavavir = Point(1190, 730) });
        Remembered();
    }
}
