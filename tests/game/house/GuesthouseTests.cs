namespace Lantern.Tests;

/// <summary>Everything that a player can do, with the real devices and the real files.</summary>
public sealed class GuesthouseTests : IDisposable
{
    readonly TempSaveFolder lodging = new();

    public void Dispose() => lodging.Dispose();

    /// <summary>The first half is played by a process of its own, which is killed while it plays on.</summary>
    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Touch)]
    [InlineData(Device.Pad)]
    public void A_guest_arrives_is_killed_and_goes_on_to_the_end(Device hands)
    {
        using (var game = new ChildProcess(nameof(Arrive), lodging.Folder, hands.ToString()))
            game.Await("in the pantry");

        using var stay = new GuesthouseWalkthrough(hands, lodging.Folder);
        stay.ComeBack();
        stay.RingForCellar();
        stay.CrossCellar();
        stay.VisitAnnex();
        stay.CheckOut();
    }

    [Fact]
    public void The_house_owes_its_guests_nothing() => Assert.Empty(RoomCheck.Complaints(new(Guesthouse.Rooms)));

    internal static void Arrive(string folder, Device hands)
    {
        new GuesthouseWalkthrough(hands, folder).Arrive();
        // the seconds of a player are long enough for any disk; those of a robot are not
        World.Current.Machine.Files.Finish();
        Console.WriteLine("in the pantry");
        while (true)
            World.Current.Frame();
    }
}
