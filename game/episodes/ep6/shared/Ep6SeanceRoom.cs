namespace Lantern.Rooms;

/// <summary>The attic as it is before, during and after the hypnosis.</summary>
public abstract class Ep6SeanceRoom : RoomScene
{
    protected static readonly Pose Asleep = Pose.Seated with { Nod = 28 };

    protected override bool HasInventory => false;

    /// <summary>Paints the room with both men in it.</summary>
    /// <returns>The doctor.</returns>
    protected ObjectBuilder Sitting(Pose pose)
    {
        Mood = Moods.Rafters;
        Backlight(960, 420, 800, .8f);
        Floor();
        Wall(Cover.Planks);
        At(800, 720, Chair());
        Bystander(1140, 720, Regulars.Rizadavu, Facing.Left).Speaks();
        return Bystander(820, 722, Regulars.Zizuvuraz, Facing.Right, pose).Speaks();
    }
}
