namespace Lantern.Rooms;

/// <summary>The library fire at night, from close by, with the two friends in armchairs.</summary>
public sealed class ep6_libraryConversation : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Ember, Cover.Paper);
        Stand(960, Fireplace()).Size(1.5f);
        At(640, 760, Armchair());
        At(1280, 760, Armchair()).Flip();
        Bystander(650, 770, Regulars.Zizuvuraz, pose: Pose.Seated).Speaks();
        Bystander(1270, 770, Regulars.Rizadavu, Facing.Left, Pose.Seated with { Holds = Held.Book }).Speaks();
        Runs(new ep6_room_libraryConversation_Component());
    }
}
