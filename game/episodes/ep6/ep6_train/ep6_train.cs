namespace Lantern.Rooms;

/// <summary>A compartment of the coast train, as it leaves a tunnel: the two friends sit face to face.</summary>
public sealed class ep6_train : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Plush;
        Backlight(960, 340, 900);
        Floor();
        Wall(Cover.Planks);
        Hang(960, 500, SashWindow(460, 340));
        At(660, 700, Chair());
        At(1260, 700, Chair()).Flip();
        Bystander(680, 702, Regulars.Zizuvuraz, Facing.Right, Pose.Seated).Speaks();
        Bystander(1240, 702, Regulars.Rizadavu, Facing.Left, Pose.Seated).Speaks();
        Runs(new ep6_room_train_Component { BlackMate = BlackSheet("BlackMate").Fades("FadeIn_Train", 2, 1, 0) });
    }
}
