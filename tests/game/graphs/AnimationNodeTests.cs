/*
 * Checks when nodes that play an animator's states announce their end: after a replay, when
 * another state takes over, and when the object or its animator is missing. Each test places a
 * lamp with two clips of one second, asks a node to play one, runs the world and counts the ends.
 * The nodes that play animator states directly are taken through the host graph made in the
 * constructor.
 */
using static Lantern.Tests.NodeFixtures;

namespace Lantern.Tests;

public sealed class AnimationNodeTests
{
    readonly NodeHostGraph hand;
    int ends;

    public AnimationNodeTests()
    {
        TestWorld.Open();
        hand = TestWorld.Load(new NodeHostGraph_Component()).ExposedVariables;
    }

    /// <summary>Its end plays it again: that must not be taken for the end that it waits for next.</summary>
    [Fact]
    public void An_animation_that_leads_back_to_itself_ends_each_time()
    {
        Place("lamp", Flickering());
        var node = hand.Take(new Act_SetAnimatorState());
        node.AnimationFinished += (_, _) =>
        {
            ends++;
            // Asks the same node again from within its own end. In 3.5 seconds a clip of one
            // second can end three times; an end taken for the next one would raise the count.
            node.In(null, "lamp", "Flicker", 0);
        };
        node.In(null, "lamp", "Flicker", 0);
        World.Current.Run(3.5f);
        Assert.Equal(3, ends);
    }

    /// <summary>Or whoever awaits it would stand there for good.</summary>
    [Theory]
    [InlineData("Dark", true, 2)]
    [InlineData("Dark", false, 1)]
    [InlineData("Flicker", true, 2)]
    public void An_animation_that_never_begins_as_another_takes_its_place_ends(string other, bool isShown, int expected)
    {
        var lamp = Place("lamp", Flickering());
        lamp.Get<Animator>()!.Enabled = isShown;
        // Both nodes ask within one frame, so the first state is replaced before it has begun.
        // With the animator on, both nodes end, even if they ask for the same state; with it off
        // one end is heard.
        foreach (var state in new[] { "Flicker", other })
        {
            var node = hand.Take(new Act_SetAnimatorState());
            node.AnimationFinished += (_, _) => ends++;
            node.In(null, "lamp", state, 0);
        }
        World.Current.Run(2);
        Assert.Equal(expected, ends);
    }

    [Fact]
    public void The_end_of_one_kept_state_can_begin_the_next()
    {
        Place("lamp", Flickering(), new ObjectStates { States = ["Flicker", "Dark"] });
        var (flicker, dark) = (new Act_SetState(), new Act_SetState());
        // The next state is set on the same object while the end of the first is being announced;
        // three seconds leave room for both clips.
        flicker.Finished += (_, _) => dark.In("lamp", null, "Dark");
        dark.Finished += (_, _) => ends++;
        flicker.In("lamp", null, "Flicker");
        World.Current.Run(3);
        Assert.Equal(1, ends);
    }

    /// <summary>A call that finds nothing leaves the node waiting for the earlier one; one that finds no animator ends the wait.</summary>
    [Theory]
    [InlineData("nobody", 1)]
    [InlineData("stone", 0)]
    [InlineData("lamp", 1)]
    public void A_node_asked_again_waits_for_the_last_that_could_be_played(string name, int expected)
    {
        // Found by its name but without an animator, unlike "nobody", which is not found at all.
        Place("stone");
        Place("lamp", Flickering());
        var node = hand.Take(new Act_SetAnimatorState());
        node.AnimationFinished += (_, _) => ends++;
        node.In(null, "lamp", "Flicker", 0);
        World.Current.Run(.5f);
        // Asked halfway through the first clip. For "nobody" the first wait goes on and ends once;
        // for "stone" it is dropped, so nothing ends; for "lamp" the new wait replaces the old,
        // which gives one end and not two.
        node.In(null, name, "Flicker", 0);
        World.Current.Run(2);
        Assert.Equal(expected, ends);
    }

    [Theory]
    [InlineData("Dark", "True")]
    [InlineData("Flicker", "False")]
    public void A_state_can_be_asked_for(string state, string output)
    {
        Place("lamp", Flickering());
        var node = new Node_CondIsAnimatorInState();
        node.In(null, "lamp", state);
        // Asking for an object that is not there leaves the answer for the lamp as it was.
        node.In(null, "nobody", "Flicker");
        Assert.Equal(output, Outputs(node));
    }

    /// <summary>
    /// A new animator for each call. A lamp just placed is in Dark, the state added first, as the
    /// test above shows.
    /// </summary>
    static Animator Flickering() => new() { Controller = new AnimatorController().Add("Dark", new("Dark", 1)).Add("Flicker", new("Flicker", 1)) };
}
