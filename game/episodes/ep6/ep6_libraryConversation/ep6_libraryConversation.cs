namespace Lantern.Rooms;

/// <summary>Two friends, black before a blue fire at night; it lights the chimney like a stage, and their shadows lean away over the books.</summary>
public sealed class ep6_libraryConversation : ManorCabin
{
    protected override void Build()
    {
        BelowDecks(Ep6CabinMoods.BlueFire, 960, 600);
        Planking(.34f, .92f);
        Decking(.66f);
        Gleam(960, 600, 1500, 800, .7f);
        Shadow(330, Deck + 60, Ep6Library.WingChair().Put(Regulars.Zizuvuraz.Figure.Draw(Pose.Seated), 0, 10), 2, 1.9f, lean: -.1f, depth: .7f);
        Shadow(1590, Deck + 60, Ep6Library.WingChair().Put(Regulars.Rizadavu.Figure.Draw(Pose.Seated), 0, 10), -2, 1.9f, lean: .1f, depth: .7f);
        Paste(960, 70, Stacks(2400, 1, 7), .05f, .8f);
        Ray("840,700 1080,700 1500,900 420,900", .7f, 0);
        Murk(960, 520, 1250, .85f);
        Paste(960, 364, Ship(lit: false), .05f, .32f);
        Stand(960, Ep6Library.Chimneypiece()).Size(1.36f);
        Cut[] flames = [.. Enumerable.Range(0, 4).Select(Ep6Library.BlueBlaze)];
        Stand(960, flames[0]).Size(1.36f).Loops("Idle", .7f, flames);
        At(590, 806, Ep6Library.WingChair());
        At(1330, 806, Ep6Library.WingChair()).Flip();
        Bystander(606, 808, Regulars.Zizuvuraz, pose: Pose.Seated).Speaks();
        Bystander(1314, 808, Regulars.Rizadavu, Facing.Left, Pose.Seated with { Holds = Held.Book }).Does(Ep6Cast.TurnsPage).Speaks();
        Runs(new ep6_room_libraryConversation_Component());
    }
}
