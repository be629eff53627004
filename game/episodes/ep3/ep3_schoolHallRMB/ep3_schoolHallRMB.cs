namespace Lantern.Rooms;

/// <summary>The hall of the school, forty years ago: the young monsignor stands between a boy and the door.</summary>
public sealed class ep3_schoolHallRMB : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(700, 300, 1100);
        Floor(Ground.Tiles);
        Wall(Cover.Plain, 150);
        Stand(480, FrontDoor());
        Hang(1300, 380, GothicWindow());
        Person(780, 730, Ep3Cast.monsignorYoung).Speaks();
        Bystander(1060, 740, Ep3Cast.varazaRmb, Facing.Left).Speaks();
        Flash(white: true);
        Runs(new ep3_room_schoolHallRMB_Component { wp_monsignor = Point(1500, 680) });
        Remembered();
    }
}
