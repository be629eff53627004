namespace Lantern.Rooms;

/// <summary>The parlour of his childhood, at night: his father stands by the fire with the book.</summary>
public sealed class ep3_varazasHouseRMB : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(1300, 450, 1100);
        Floor();
        Wall(Cover.Paper, 150);
        Stand(300, PanelDoor(open: true));
        Stand(1450, Fireplace());
        Spawn<ep3_forestOfMemories>(300, 680);
        Bystander(1220, 730, Ep3Cast.varazasDad, Facing.Left).Speaks();
        Flash(white: true);
        Runs(new ep3_room_varazasHouseRMB_Component { Spawpoints = Spawns, wp_varazaKid = Point(900, 730) });
        Remembered();
    }
}
