namespace Lantern.Rooms;

/// <summary>A railway compartment at dusk: the inspector, and opposite him a clockmaker.</summary>
public sealed class ep4_train : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(960, 330, 900, .7f);
        Floor();

        // whatever jolts is in this group
        PictureGroup("Background", Compartment).NotSaved().Moves("BackgroundBounce", .25f, 0, 8, back: true);
        Bystander(640, 760, Regulars.Varaza, Facing.Right, Pose.Seated).Speaks();
        Bystander(1280, 760, Ep4Cast.clockmaker, Facing.Left, Pose.Seated).Speaks();
        At(620, 750, Stool());
        At(1300, 750, Stool());

        Runs(new ep4_room_train_Component());
    }

    void Compartment()
    {
        Wall(Cover.Planks, 150);
        Hang(960, 470, SashWindow(420, 320));
    }
}
