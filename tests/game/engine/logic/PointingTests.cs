/*
 * Checks what InputManager finds under the pointer, how far the player reaches in the dark, and
 * how hovering and outlines behave. The constructor begins in house_hall and writes "event" to
 * heard for each custom event of the room. Most tests Put small objects on the bare wall above the
 * player, then Tap or Rest at the same world position, which is turned into a screen position
 * through the main camera. What was chosen is read from the pending fields of LogicManager before
 * he has walked there. Put lets a moment pass after loading, so pointing comes after it.
 */
using System.Numerics;
using static Lantern.InteractiveObject;

namespace Lantern.Tests;

/// <summary>What the pointer finds in a room, and what things do when it is there.</summary>
public sealed class PointingTests : IDisposable
{
    readonly Robot guest = new(Device.Mouse);
    readonly List<string> heard = [];

    public PointingTests()
    {
        guest.Begin("house_hall", furnish: Guesthouse.Build);
        guest.AwaitControl();
        World.Current.Find("Room")!.GetOrAdd<StdCustomEvent>().OnCustomEvent += (_, _) => heard.Add("event");
    }

    static LogicManager Logic => GameManager.Instance.Logic;

    static InputManager Pointer => GameManager.Instance.Input;

    /// <summary>High on the wall over the player, where nothing hangs.</summary>
    static Vector3 Overhead(float units = 5.6f) => Logic.PlayerCharacter!.Object.Position + new Vector3(0, units, 0);

    public void Dispose() => guest.Dispose();

    [Theory]
    [InlineData("door", "thing", "thing")]
    [InlineData("thing", "door", "thing")]
    [InlineData("actor", "door", "door")]
    [InlineData("door", "actor", "actor")]
    [InlineData("actor", "thing", "thing")]
    [InlineData("thing", "actor", "actor")]
    public void A_thing_comes_before_a_door_and_somebody_before_all_that_is_behind_him(string one, string other, string used)
    {
        // Both lie at the same spot, and the one put later is in front. That decides between an
        // actor and anything else, while a thing beats a door in either order.
        Put(Overhead(), Make(one));
        Put(Overhead(), Make(other));
        Tap(Overhead());
        // Each kind has its own pending field: a thing waits in PendingInspect, a shut door in
        // PendingDoorClosed, somebody in PendingActor.
        Assert.Equal(used, ((Usable?)Logic.PendingInspect ?? (Usable?)Logic.PendingDoorClosed ?? Logic.PendingActor)?.Object.Name);
    }

    /// <summary>The view follows him to the door, and brings something else under a pointer that has not moved.</summary>
    [Theory]
    [InlineData(0, "door")]
    [InlineData(.5f, "thing")]
    public void Who_taps_a_door_again_still_means_it_until_the_pointer_moves(float moved, string used)
    {
        var beside = Overhead() + Vector3.UnitX;
        Put(Overhead(), Make("door"));
        Put(beside, Make("thing"));
        Tap(Overhead());
        // With moved at 0 the camera goes one unit, exactly the distance between the two, so the
        // second tap has the screen position of the first and still means the door. With .5 it
        // goes half a unit, the tap lands elsewhere on the screen, and the thing under it is used.
        Camera.Main!.Object.Position += new Vector3(1 - moved, 0, 0);
        Tap(beside);
        Assert.Equal(used, ((Usable?)Logic.PendingInspect ?? Logic.PendingDoorClosed)?.Object.Name);
    }

    /// <summary>
    /// One press takes him to the end of the room, and two in quick succession take him out. At 1.7
    /// seconds apart they count as two single presses. An exit with IsChosenFromNear is not taken
    /// from the edge at all.
    /// </summary>
    [Theory]
    [InlineData(1, .2f, false, "house_hall")]
    [InlineData(2, .2f, false, "house_letter")]
    [InlineData(2, 1.7f, false, "house_hall")]
    [InlineData(2, .2f, true, "house_hall")]
    public void From_the_edge_of_the_view_he_goes_on_to_the_end_of_the_room_and_pressed_twice_out_of_it(int presses, float between, bool isChosen, string room)
    {
        World.Current.FindAll<InteractiveObject>().Single(static thing => thing.LeadsTo == "house_letter").IsChosenFromNear = isChosen;
        guest.Tap("INT_TRUNK");
        guest.AwaitControl();
        for (var press = 0; press < presses; press++)
        {
            // Two pixels inside the left edge of the view. The world point is worked out anew for
            // each press, because the camera may have moved with him.
            Tap(new(Camera.Main!.ScreenToWorld(new(View.Place.Left + 2, Screen.Height * .35f)), 0));
            guest.Rest(between);
        }
        guest.Rest(9);
        Assert.Equal(room, GameManager.Instance.CurrentRoomName);
    }

    [Fact]
    public void Who_stands_at_the_end_already_is_led_out_as_well()
    {
        guest.Tap("INT_TRUNK");
        guest.AwaitControl();
        for (var press = 0; press < 3; press++)
        {
            Tap(new(Camera.Main!.ScreenToWorld(new(View.Place.Left + 2, Screen.Height * .35f)), 0));
            // Nine seconds after the first press he stands at the end. The other two follow .3
            // seconds apart, and make a double press though there is nowhere left to walk.
            guest.Rest(press == 0 ? 9 : .3f);
        }
        guest.Enter("house_letter");
    }

    /// <summary>
    /// The reach in the dark ends between 3.8 and 3.9 units above his position. The first row shows
    /// that 3.9 is no obstacle while the limit is off.
    /// </summary>
    [Theory]
    [InlineData(false, 3.9f, true)]
    [InlineData(true, 3.8f, true)]
    [InlineData(true, 3.9f, false)]
    public void In_the_dark_he_reaches_only_what_is_near(bool onlyNear, float distance, bool isReached)
    {
        Logic.EnableNearInteraction(onlyNear);
        Put(Overhead(distance), Make("thing"));
        Tap(Overhead(distance));
        Assert.Equal(isReached, Logic.PendingInspect?.Object.Name == "thing");
    }

    [Fact]
    public void What_is_tapped_too_far_off_in_the_dark_is_used_when_he_has_come_near()
    {
        Logic.EnableNearInteraction(true);
        var inspected = false;
        // Two up and five across is about 5.4 units from him, well outside the reach in the dark.
        var farOff = Overhead(2) + 5 * Vector3.UnitX;
        Put(farOff, Make("thing")).Get<InteractiveObject>()!.GraphInspect = () => inspected = true;
        Tap(farOff);
        // Nothing may happen at the tap itself. The same tap is carried out later, once the walk
        // has brought him near.
        Assert.False(inspected);
        guest.Rest(6);
        Assert.True(inspected);
    }

    [Fact]
    public void An_item_is_carried_to_what_lies_in_the_dark()
    {
        var key = GameManager.Instance.Inventory.GetItemFromCatalog("INV_KEY")!;
        GameManager.Instance.Inventory.AddItemToInventory(key);
        key.SupportedCombinations.Add("chest");
        var opened = "";
        key.GraphCombine = target => opened = $"{target}";
        Logic.EnableNearInteraction(true);
        var farOff = Overhead(2) + 5 * Vector3.UnitX;
        Put(farOff, ("chest", new CombinableObject()));
        // The key must be in his hand before the tap, or the tap would not be a use of the key.
        // The chest is beyond his reach, so its name appears only after the walk.
        Logic.StartCombine("INV_KEY");
        Tap(farOff);
        Assert.Equal("", opened);
        guest.Rest(8);
        Assert.Equal("chest", opened);
    }

    /// <summary>In the fog one listens at a gate before one goes through.</summary>
    [Fact]
    public void A_gate_that_judges_is_only_walked_to_in_the_dark()
    {
        Logic.EnableNearInteraction(true);
        var isJudged = false;
        // At 4.4 units the gate begins outside the reach in the dark, so the first tap can do no
        // more than bring him to it.
        var farOff = Overhead(4.4f);
        var gate = Put(
                farOff,
                (
                    "gate",
                    new Door
                    {
                        HasLogicWhenOpen = true,
                        AlwaysOpen = true,
                        IsChosenFromNear = true,
                    }
                )
            )
            .Get<Door>()!;
        gate.GraphDoorOpen = () => isJudged = true;
        Tap(farOff);
        guest.Rest(6);
        // Being near is not enough to run the gate's graph: the first errand ended with the walk,
        // and it takes a second tap to be judged.
        Assert.True(Pointer.IsWithinReach(gate));
        Assert.False(isJudged);
        Tap(farOff);
        guest.Rest(6);
        Assert.True(isJudged);
    }

    [Fact]
    public void An_area_can_say_what_is_near_for_as_long_as_it_is_there()
    {
        // Kept so that the end can prove the very same filter is back once the area is inactive.
        var reach = Pointer.CurrentFilter;
        var area = Put(Overhead(), ("area", new Collider2DFilter()));
        Assert.Same(area.Get<Collider2DFilter>(), Pointer.CurrentFilter);
        // The clock lies outside the small area, so the area's filter turns it down.
        Assert.False(Pointer.CurrentFilter.ApplyFilter(Logic.FindIndexableItem("INT_CLOCK")!));
        area.Active = false;
        Assert.Same(reach, Pointer.CurrentFilter);
    }

    /// <summary>
    /// An absence of .05 seconds is too short to count, and the second rest raises no new event.
    /// After .2 seconds the pointer has been away, and the event comes again.
    /// </summary>
    [Theory]
    [InlineData(.05f, 1)]
    [InlineData(.2f, 2)]
    public void A_pointer_that_rests_is_told_of_once_and_again_when_it_has_been_away(float away, int told)
    {
        Put(Overhead(), ("moth", new HoverObject { graphEvent = "MOTH" }));
        Rest(Overhead(), 1);
        Rest(Overhead(2), away);
        Rest(Overhead(), 1);
        Assert.Equal(told, heard.Count);
    }

    /// <summary>Or whoever takes an item next presses it once more.</summary>
    [Fact]
    public void A_button_in_the_room_is_left_when_the_pointer_jumps_to_an_item()
    {
        var button = Put(Overhead(), ("button", new CustomInteractive()));
        button.Add(new InteractiveObject());
        Rest(Overhead(), .1f);
        Assert.True(button.Get<CustomInteractive>()!.IsCursorOver);
        // The pointer goes from the button to the first item in one step, with no empty wall
        // between to tell the button that it has been left.
        var lens = World.Current.Find<FrameInventory>()!.Items[0].Get<Rectangle>()!.OnScreen;
        World.Current.Devices.Mouse.MoveTo(lens.X, lens.Y);
        guest.Rest(.1f);
        Assert.False(button.Get<CustomInteractive>()!.IsCursorOver);
    }

    [Fact]
    public void The_line_of_light_is_round_what_can_be_used_and_round_nothing_else()
    {
        var clock = Logic.FindIndexableItem("INT_CLOCK")!;
        var picture = World.Current.FindAll<HighlightOutline>().Single(line => line.Uses.Contains(clock.InteractiveObject!)).Get<SpriteRenderer>()!;
        // The last true shows that the line comes back after it has been put out, and not just
        // that it can be switched off.
        foreach (var isInPlay in (bool[])[true, false, true])
        {
            clock.ObjectDeactivable!.SetEnabled(isInPlay);
            guest.Rest(.1f);
            Assert.Equal(isInPlay, picture.Lit);
        }
    }

    [Fact]
    public void Things_and_doors_are_as_they_were_left()
    {
        // The states are set by name in one room and must outlast it. The lamp does not even exist
        // yet when its flag is set. After the change of room, new objects with the same names take
        // up what was left: the thing reacts, the door is open, the lamp has no working collider.
        Put(Overhead(), Make("thing")).Get<InteractiveObject>()!.InspectDone();
        Logic.OpenDoor("door");
        ObjectDeactivable.SetEnabledInFlag("lamp", false);
        GameManager.Instance.LoadRoom("house_pantry", false);
        guest.Enter("house_pantry");
        Assert.Equal(InteractiveStates.React, Put(Overhead(), Make("thing")).Get<InteractiveObject>()!.InteractiveState);
        Assert.False(Put(Overhead(), Make("door")).Get<Door>()!.IsClosed);
        Assert.False(Put(Overhead(), ("lamp", new ObjectDeactivable())).Get<Collider>()!.Enabled);
    }

    /// <summary>
    /// A kind other than "thing" or "door" becomes somebody to talk to, with the kind as his name.
    /// The kind is also the object's name, which the tests compare.
    /// </summary>
    static (string, Behaviour) Make(string kind) =>
        (
            kind,
            kind switch
            {
                "thing" => new InteractiveObject(),
                "door" => new Door(),
                _ => new DialogActor { ActorName = kind },
            }
        );

    SceneObject Put(Vector3 place, (string Name, Behaviour Use) what)
    {
        // The layer and the collider let the pointer find it, and the name is what logic and saved
        // flags know it by. The collider measures .1, so objects one unit apart do not overlap.
        // Parts are added before Load, and the short rest lets the world take the object in before
        // a test points at it.
        var thing = new SceneObject(what.Name) { Layer = InputManager.InteractiveElementsLayer, LocalPosition = place };
        thing.Add(new BoxCollider { Size = new(.1f) });
        thing.Add(new IndexableItem());
        thing.Add(what.Use);
        World.Current.Load(thing);
        guest.Rest(.1f);
        return thing;
    }

    void Rest(Vector3 place, float seconds)
    {
        // Worked out once: if the camera moves during the rest, the pointer stays where it is on
        // the screen and not over the place.
        var spot = Camera.Main!.WorldToScreen(place);
        World.Current.Devices.Mouse.MoveTo(spot.X, spot.Y);
        guest.Rest(seconds);
    }

    /// <summary>
    /// Taps without moving the mouse, so a resting pointer elsewhere does not matter. Depth is set
    /// to 0, as only the position on the screen is passed on.
    /// </summary>
    static void Tap(Vector3 place) => Pointer.DoTap(new(Camera.Main!.WorldToScreen(place), 0));
}
