/*
 * Checks the errands that LogicManager keeps while the player walks: how they are replaced,
 * dropped, resumed or done at once. The constructor begins in house_hall and makes three things,
 * and the end of each walk, write to one list, heard. Its order is what most tests compare, as in
 * "arrived" before the name of the thing. Tap hands a thing straight to ProcessTap, and Rest then
 * lets the walk run on.
 */
using static Lantern.LogicManager.LogicStates;

namespace Lantern.Tests;

/// <summary>What the player walks to, and what becomes of it when he is sent elsewhere.</summary>
public sealed class LogicManagerWalkingTests : IDisposable
{
    readonly Robot guest = new(Device.Mouse);
    readonly List<string> heard = [];

    public LogicManagerWalkingTests()
    {
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        foreach (var name in new[] { "INT_CLOCK", "INT_FOUNDER", "INT_KEY" })
        {
            var thing = Find<InteractiveObject>(name);
            // Inspecting and reacting write the same name, so the tests need not know which of the
            // two a thing is ready for.
            thing.GraphInspect = () => heard.Add(name);
            thing.GraphReact = () => heard.Add(name);
        }
        // The event carries true when he reached his goal and false when he was stopped on the
        // way.
        Player.OnReachedDestination += arrived => heard.Add(arrived ? "arrived" : "stopped");
    }

    static LogicManager Logic => GameManager.Instance.Logic;

    static CharacterMovement Player => Logic.PlayerCharacter!.Get<CharacterMovement>()!;

    public void Dispose() => guest.Dispose();

    [Fact]
    public void A_new_errand_takes_the_place_of_the_old_one_without_a_word()
    {
        Tap("INT_KEY");
        guest.Rest(.5f);
        Tap("INT_CLOCK");
        // Just one errand is pending at a time, in one field or the other depending on the thing's
        // state. The old one has to be gone at once, not on arrival.
        Assert.Equal(Find<InteractiveObject>("INT_CLOCK"), Logic.PendingReact ?? Logic.PendingInspect);
        guest.Rest(8);
        // A single "arrived" and no "stopped": the change of goal does not count as the end of a
        // walk.
        Assert.Equal(["arrived", "INT_CLOCK"], heard);
    }

    [Fact]
    public void Who_is_stopped_hears_of_it_at_once_and_forgets_what_he_wanted()
    {
        Tap("INT_KEY");
        guest.Rest(.5f);
        Logic.AbortMovement();
        Assert.Equal(["stopped"], heard);
        Assert.Null(Logic.PendingInspect ?? Logic.PendingReact);
    }

    [Theory]
    [InlineData("INT_KEY")]
    [InlineData(null)]
    public void Who_was_only_halted_goes_on_to_where_he_was_sent(string? errand)
    {
        // One unit to his right. Without an errand he must end within .1 of it, with one he must
        // end at the thing instead.
        var place = Player.Object.Position + new System.Numerics.Vector3(1, 0, 0);
        Logic.ProcessTap(new(640, 400, 0), place, null);
        if (errand != null)
            Tap(errand);
        // Taken before the stop, so that there is something to hand to SetOutAgain afterwards.
        var halted = Logic.SetOutFor!;
        Logic.AbortMovement();
        Logic.SetOutAgain(halted);
        guest.Rest(8);
        Assert.Equal(errand == null ? ["stopped", "arrived"] : ["stopped", "arrived", errand], heard);
        Assert.Equal(errand == null, Math.Abs(Player.Object.Position.X - place.X) < .1f);
        Assert.Null(Logic.SetOutFor);
    }

    /// <summary>The walk on which his errand sends him is not the one that has just ended.</summary>
    [Fact]
    public void What_he_came_for_can_send_him_on()
    {
        var clock = Find<InteractiveObject>("INT_CLOCK");
        // The graph orders a new walk while the arrival is still being dealt with. If the end of
        // the first walk were settled after it, the second would be lost. This graph replaces the
        // one that writes the clock's name.
        clock.GraphInspect = () => Player.SetDestination(Player.Object.Position.X + 2, Player.Object.Position.Y);
        Tap("INT_CLOCK");
        guest.Rest(8);
        Assert.Equal(["arrived", "arrived"], heard);
        // He was sent 2 units on from where the clock is used. The 1.9 allows for stopping
        // slightly short.
        Assert.True(Player.Object.Position.X > clock.RallyPoint!.Position.X + 1.9f);
    }

    [Fact]
    public void A_walk_that_a_graph_orders_drops_his_errand()
    {
        Tap("INT_KEY");
        guest.Rest(.5f);
        // Runs the graph node directly. He arrives at the founder's place, and the key he had set
        // out for is never used.
        new Act_MoveCharacter().In("", null, Find<InteractiveObject>("INT_FOUNDER").RallyPoint);
        guest.Rest(8);
        Assert.Equal(["arrived"], heard);
    }

    [Fact]
    public void An_item_that_he_looks_at_on_the_way_stops_him()
    {
        var letter = GameManager.Instance.Inventory.GetItemFromCatalog("INV_KEY")!;
        // With AutoStartCombine off, the click runs GraphClick and does not put the item in his
        // hand. The cutscene it starts halts him, so the clock is not heard.
        letter.AutoStartCombine = false;
        letter.GraphClick = Logic.StartCutscene;
        Tap("INT_CLOCK");
        guest.Rest(.2f);
        Logic.ProcessInventoryClick(letter);
        guest.Rest(8);
        Assert.Equal(["stopped"], heard);
    }

    [Fact]
    public void Some_things_are_used_from_where_he_stands()
    {
        Find<InteractiveObject>("INT_CLOCK").InmediateInspect = true;
        Tap("INT_KEY");
        guest.Rest(.5f);
        Tap("INT_CLOCK");
        // There is no Rest after the second tap: the old walk is stopped first and the clock is
        // used in the same call.
        Assert.Equal(["stopped", "INT_CLOCK"], heard);
    }

    [Fact]
    public void Through_a_door_that_he_knows_he_need_not_walk_twice()
    {
        var door = Find<Door>("DOOR_HALL_PANTRY");
        // The door must be both open and marked as used before it can be passed without the walk.
        door.Open();
        door.FlagUsed();
        Tap(door);
        Assert.Equal(door, Logic.PendingDoorOpen);
        Assert.Equal("", GameManager.Instance.RoomBeingLoaded);
        Tap(door);
        Assert.Equal("house_pantry", GameManager.Instance.RoomBeingLoaded);
    }

    [Fact]
    public void A_filter_says_what_may_be_used_and_where_he_may_go()
    {
        Logic.CurrentFilter = new OnlyTheKey();
        Tap("INT_CLOCK");
        // Tapped floor is refused by CanMove. The key is still walked to below, so a thing that
        // passes ApplyFilter does not depend on CanMove.
        Logic.ProcessTap(default, Player.Object.Position + new System.Numerics.Vector3(1, 0, 0), null);
        Assert.False(Player.Get<PathAgent>()!.HasPath);
        Tap("INT_KEY");
        Assert.True(Player.Get<PathAgent>()!.HasPath);
    }

    static T Find<T>(string name)
        where T : Behaviour => Logic.FindIndexableItem(name)!.Get<T>()!;

    static void Tap(string name) => Tap(Find<InteractiveObject>(name));

    /// <summary>
    /// The screen point is the same for each thing. What counts is the thing itself, so the
    /// pointer's own search plays no part.
    /// </summary>
    static void Tap(Usable thing) => Logic.ProcessTap(new(640, 400, 0), thing.Object.Position, thing);

    sealed class OnlyTheKey : LogicManagerFilter
    {
        public bool ApplyFilter(Behaviour obj) => obj.Object.Name == "INT_KEY";

        public bool CanMove(System.Numerics.Vector3 destination) => false;
    }
}
