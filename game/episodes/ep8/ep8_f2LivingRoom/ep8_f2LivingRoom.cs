namespace Lantern.Rooms;

/// <summary>A memory: Rirevezer's sitting room on the eve of the play, with a fire, and a door ajar on the sickroom.</summary>
public sealed class ep8_f2LivingRoom : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Backlight(960, 480, 1000, .9f);
        Floor();
        Wall(Cover.Paper);
        Stand(960, Fireplace());
        Stand(1680, DoorAjar());
        At(1260, 716, Armchair()).Flip();
        Bystander(1240, 720, Regulars.Rirevezer, Facing.Left, Pose.Seated).Speaks();
        Bystander(700, 730, Regulars.Roro).Speaks();

        Runs(new ep8_f2LivingRoom_Component());
        Remembered();
    }
}
