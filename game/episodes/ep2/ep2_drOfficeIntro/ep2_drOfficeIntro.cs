namespace Lantern.Rooms;

/// <summary>The doctor's consulting room on a wet afternoon. Nobody is played here.</summary>
public sealed class ep2_drOfficeIntro : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Baize;
        Backlight(960, 300, 1100);
        Floor();
        Wall(Cover.Panels, 150);
        Hang(960, 450, SashWindow(240, 360).Put(Rain(240, 360)));
        Hang(1010, 450, Crow(Bird.Stands)); // they speak of him
        Stand(1620, Bookcase());

        At(640, 740, Sofa());
        Bystander(660, 750, Regulars.VarazaAtHome, Facing.Right, Pose.Seated).Speaks();
        At(1290, 740, Armchair()).Flip();
        Bystander(1280, 750, Regulars.Zizuvuraz, Facing.Left, Pose.Seated).Speaks();

        Runs(new ep2_room_drOfficeIntro_Component());
    }
}
