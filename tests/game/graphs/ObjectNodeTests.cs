/*
 * Checks nodes that switch, hide, configure, colour and open things, in two situations: the thing
 * stands in the room, or it belongs to another one. For the latter a node is first called with a
 * name alone, and Place then loads the thing, which must take over what was kept for it. Other
 * tests follow a change over time by running the world.
 */
using static Lantern.Graphs.Act_ConfigInteractiveObject;
using static Lantern.Tests.NodeFixtures;

namespace Lantern.Tests;

public sealed class ObjectNodeTests
{
    public ObjectNodeTests() => TestWorld.Open();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_thing_of_another_room_is_switched_when_that_room_opens_unless_it_forgets(bool remembers)
    {
        // Nothing is called lamp yet, so the order is given by name and has to wait. With Persist
        // the lamp loads disabled; without it, it ignores the order.
        new Act_DisableObject().In(null, "lamp");
        var lamp = Place("lamp", new ObjectDeactivable { Persist = remembers });
        Assert.Equal(!remembers, lamp.Get<ObjectDeactivable>()!.ObjectEnabled);
    }

    /// <summary>A thing that remembers nothing of being off is only hidden.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Hiding_goes_with_the_room_and_disabling_stays(bool disables)
    {
        var lamp = Place("lamp", new ObjectDeactivable(), new SpriteRenderer());
        if (disables)
            new Act_DisableObject().In(lamp, "");
        else
            new Act_MakeInvisible().In(lamp, "");
        Assert.False(lamp.Get<SpriteRenderer>()!.Enabled);
        // Destroying the lamp and placing another of the same name stands for leaving the room and
        // coming back. Only the disabled one is still unseen then.
        World.Current.DestroyNow(lamp);
        Assert.Equal(!disables, Place("lamp", new ObjectDeactivable(), new SpriteRenderer()).Get<SpriteRenderer>()!.Enabled);
    }

    /// <summary>The offer comes first: a thing that could not be used can be made usable and used in one call.</summary>
    [Theory]
    [InlineData(ConfigureCheck.Yes, ConfigureState.React, InteractiveObject.InteractiveStates.React)]
    [InlineData(ConfigureCheck.Keep, ConfigureState.React, InteractiveObject.InteractiveStates.Inspect)]
    [InlineData(ConfigureCheck.Yes, ConfigureState.Keep, InteractiveObject.InteractiveStates.Inspect)]
    public void A_thing_is_configured(ConfigureCheck hasReact, ConfigureState state, InteractiveObject.InteractiveStates result)
    {
        var thing = Place("lamp", new InteractiveObject { HasReact = false });
        // With Yes and React the lamp ends in React. With Keep it still has no reaction to offer,
        // so the same state is refused and Inspect remains.
        new Act_ConfigInteractiveObject().In(thing, hasReact, default, default, default, state, default);
        Assert.Equal(result, thing.Get<InteractiveObject>()!.InteractiveState);
    }

    [Fact]
    public void A_picture_changes_its_colour_over_time_and_at_once()
    {
        var picture = Place("lamp", new SpriteRenderer { Color = Color.Black }).Get<SpriteRenderer>()!;
        var ends = 0;
        var node = new Act_ChangeSpriteRendererColor();
        node.Finished += (_, _) => ends++;
        node.In("lamp", Color.White, 1);
        World.Current.Run(.5f);
        // Half of the one second has passed, so red is near .5; the margin allows for uneven
        // frames.
        Assert.InRange(picture.Color.R, .45f, .55f);
        World.Current.Run(.6f);
        Assert.Equal((Color.White, 1), (picture.Color, ends));
        node.In("lamp", Color.Black, 0);
        // A duration of 0 finishes within the call: the world is not run again, yet the colour is
        // set and the second end counted.
        Assert.Equal((Color.Black, 2), (picture.Color, ends));
    }

    [Fact]
    public void A_door_of_another_room_is_open_when_that_room_loads()
    {
        new Act_DoorOpen().In("DOOR_ELSEWHERE");
        // The open state is kept as a flag made of the door's name and ".OPEN", which the door
        // heeds when it loads.
        Assert.True(GameManager.Instance.Flags.GetFlagBool("DOOR_ELSEWHERE.OPEN"));
        Assert.False(Place("DOOR_ELSEWHERE", new Door()).Get<Door>()!.IsClosed);
    }

    /// <summary>
    /// Without a layer the emitter keeps its own; a given one replaces it.
    /// </summary>
    [Theory]
    [InlineData(null, "Default")]
    [InlineData("Front", "Front")]
    public void Particles_begin_and_cease(string? layer, string drawnIn)
    {
        var emitter = Place("smoke", new ParticleEmitter { Emits = false, SortingLayer = "Default" }).Get<ParticleEmitter>()!;
        new Act_ActivateParticleEmitter().In(null, "smoke", layer, 3);
        Assert.Equal((true, drawnIn), (emitter.Emits, emitter.SortingLayer));
        new Act_DeactivateParticleEmitter().In(null, "smoke");
        Assert.False(emitter.Emits);
    }

    [Fact]
    public void A_thing_of_another_room_is_used_and_no_longer_looked_at()
    {
        // Kept under the name until the lamp loads; without it the lamp would not begin in React.
        new Act_SetInteractiveState().In(null, "lamp", Act_SetInteractiveState.InteractiveState.React);
        var lamp = Place("lamp", new InteractiveObject { HasReact = true });
        Assert.Equal(InteractiveObject.InteractiveStates.React, lamp.Get<InteractiveObject>()!.InteractiveState);
    }

    /// <summary>Of two who wait for the player's tap, only the later one gets it.</summary>
    [Fact]
    public void A_tap_answers_the_latest_wait()
    {
        var heard = "";
        foreach (var name in new[] { "first", "second" })
        {
            var node = new Act_WaitForClick();
            node.Finished += (_, _) => heard += name;
            node.In();
        }
        // Goes straight to the logic, so the test needs neither a device nor a point on the
        // screen.
        GameManager.Instance.Logic.ProcessTap(default, default, null);
        Assert.Equal("second", heard);
    }

    [Fact]
    public void A_whole_branch_is_switched_off_and_on_though_nobody_finds_it_meanwhile()
    {
        var (first, other) = (Place("first"), Place("other"));
        var node = new Act_ActiveInHierarchy();
        node.Disable(first);
        // Find passes over what is inactive, so the node itself must hold on to what it switched
        // off.
        Assert.Null(World.Current.Find("first"));
        // Another object is handed in on purpose: the one disabled before must come back all the
        // same.
        node.Enable(other);
        Assert.True(first.Active);
    }
}
