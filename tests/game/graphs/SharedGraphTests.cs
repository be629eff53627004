/*
 * Hands script nodes to Hand, calls their In methods directly and checks what comes of it. Outputs
 * that a test listens to are collected in Heard through Hear, in the order they fire, so an
 * expected list checks order and number as well as the words. Other tests look at the objects,
 * flags and chains that the nodes leave behind. Where a chain takes time, it is kept in a variable
 * and its IsCompleted is read between steps of the world or of Guest.
 */
using static Lantern.Tests.NodeFixtures;

namespace Lantern.Tests;

/// <summary>The ready-made scripts that others nest.</summary>
public sealed class SharedGraphTests : NodeTestBase
{
    /// <summary>
    /// The first row is the empty list: Split with RemoveEmptyEntries turns "" into no names at
    /// all, so "and" holds and "or" does not. In "A,B" the one set flag, A, is enough for "or" and
    /// too little for "and".
    /// </summary>
    [Theory]
    [InlineData("", true, false)]
    [InlineData("A", true, true)]
    [InlineData("A,B", false, true)]
    [InlineData("B,C", false, false)]
    public void All_and_any_of_a_list_are_asked_for_again_and_again(string names, bool all, bool any)
    {
        Hand.Take(new QEV_debug_set_flags()).In(["", "A"]);
        var (and, or) = (new QEV_and_operation(), new QEV_or_operation());
        and.True += Hear("True");
        and.False += Hear("False");
        or.True += Hear("True");
        or.False += Hear("False");
        // The same two nodes are asked twice, so an answer carried over from the first round would
        // show in the second half of the expected list.
        for (var i = 0; i < 2; i++)
        {
            and.In(names.Split(',', StringSplitOptions.RemoveEmptyEntries));
            or.In(names.Split(',', StringSplitOptions.RemoveEmptyEntries));
        }
        // Interpolating a bool gives "True" or "False", which are the very words the four outputs
        // were told to leave in Heard.
        Assert.Equal([$"{all}", $"{any}", $"{all}", $"{any}"], Heard);
    }

    [Fact]
    public void Each_suffix_has_its_first_time_once_the_flag_holds()
    {
        var first = Hand.Take(new QEV_flag_set_first_time());
        first.Flag_First_Time += Hear("first");
        first.No += Hear("no");
        // RAIN does not hold yet, so this answers "no". It must not use up the first time of
        // _YARD, which is still to come after the flag is set.
        first.In("RAIN", true, ["_YARD"]);
        Game.Flags.SetFlagBool("RAIN", true);
        // With RAIN set, _YARD gives "first" and then "no", while the empty suffix has a first
        // time of its own and gives "first" again.
        foreach (var suffix in new[] { "_YARD", "_YARD", "" })
            first.In("RAIN", true, [suffix]);
        Assert.Equal(["no", "first", "no", "first"], Heard);
        // The memory is itself a flag, put together from the flag's name, _FIRST_TIMES and the
        // suffix.
        Assert.True(Game.Flags.GetFlagBool("RAIN_FIRST_TIMES_YARD"));
    }

    /// <summary>The name wins, and children of children stay as they are.</summary>
    [Theory]
    [InlineData("shelf", "cup")]
    [InlineData("", "spoon")]
    [InlineData("nowhere", "spoon")]
    public void The_children_of_one_thing_are_switched(string name, string hidden)
    {
        // The three form a chain: shelf holds cup, and cup holds spoon. Calling on cup with the
        // name "shelf" hides cup, the child of shelf. With an empty or unknown name the object
        // passed in counts instead, so its child spoon is hidden.
        SceneObject[] things = [.. new[] { "shelf", "cup", "spoon" }.Select(one => Place(one, new SpriteRenderer()))];
        things[1].SetParent(things[0]);
        things[2].SetParent(things[1]);
        Hand.Take(new QEV_disable_all_children()).In(things[1], name);
        Assert.Equal([hidden], things.Where(thing => !IsSeen(thing)).Select(thing => thing.Name));
        Hand.Take(new QEV_enable_all_children()).In(things[1], name);
        // Enabling with the same arguments has to find the same children again, though they are
        // switched off by then.
        Assert.All(things, thing => Assert.True(IsSeen(thing)));
    }

    [Theory]
    [InlineData("GFX_SLEEPER", true)]
    [InlineData("GFX_NOBODY", false)]
    public void The_player_is_nobody_for_a_while_and_comes_back_where_he_can(string anchor, bool comesBack)
    {
        var sleep = new AnimatorController().Add("Off", new("Off", 1)).Add("Sleep", new("Sleep", 1));
        Place("GFX_SLEEPER", new SpriteRenderer(), new Animator { Controller = sleep });
        var moved = Hand.Take(new QEV_start_fake_animation_nullplayer()).In("GFX_SLEEPER", "Sleep");
        // Checked before any time passes: the player is gone as soon as In returns, even if its
        // chain is still running.
        Assert.Equal((null, false), (Game.Logic.PlayerCharacter, IsSeen(Player)));
        TestWorld.Run(() => moved.IsCompleted);
        var back = Hand.Take(new QEV_finish_fake_animation_restoreplayer()).Stop_Fake("Guest", anchor);
        // With an anchor that is not in the room the player is the character again, but stays
        // unseen and the chain stays open. The character is therefore restored before the step
        // that needs the anchor.
        Assert.Equal((Player, comesBack, comesBack), (Game.Logic.PlayerCharacter!.Object, IsSeen(Player), back.IsCompleted));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void A_page_of_the_past_waits_for_a_tap_once_it_can_be_read(bool hidesPicture, float left)
    {
        var text = Place("past", new Label()).Get<Label>()!;
        var picture = Place("picture", new SpriteRenderer { Color = Color.White with { A = 0 } });
        var page = Hand.Take(new QEV_previously_socket()).In("past", true, picture, "SAY", hidesPicture);
        // These taps come while the page is still fading in and must not count, or the page would
        // be over before the check after the rest.
        Guest.Hammer(.3f);
        Guest.Rest(2);
        Assert.Equal((false, 1, 1), (page.IsCompleted, text.Color.A, picture.Get<SpriteRenderer>()!.Color.A));
        Guest.Hammer(.1f);
        // When the picture stays, the tap completes the page at once. When it is to be hidden, the
        // page stays open until the fade is done, which the next .6 seconds allow for.
        Assert.Equal(!hidesPicture, page.IsCompleted);
        Guest.Rest(.6f);
        Assert.Equal((true, 0, left), (page.IsCompleted, text.Color.A, picture.Get<SpriteRenderer>()!.Color.A));
    }

    [Theory]
    [InlineData("CMB_TRUNK", true)]
    [InlineData("cmb_trunk", false)]
    public void A_wrong_combination_is_remarked_on_when_it_is_that_one(string other, bool isSaid)
    {
        // The combination is compared with regard to case, so "cmb_trunk" is another one: no
        // cutscene starts, and the chain is still open at the end.
        var said = Hand.Take(new QEV_wrong_combination_sentence()).In(other, "SAY", "CMB_TRUNK");
        Assert.Equal(isSaid, Game.Logic.CustceneEnabled);
        Guest.AwaitControl();
        Assert.Equal(isSaid, said.IsCompleted);
    }

    /// <summary>Switched off, a script hears nothing; switched on again, it hears each event once.</summary>
    [Fact]
    public void Events_and_combinations_are_told_apart_by_their_names()
    {
        var (combined, called) = (new QEV_combine_event_Component { Name = "DOOR" }, new QEV_custom_event_Component { Name = "BELL" });
        var item = Place("INV_RING", new InventoryItem(), combined, called).Get<InventoryItem>()!;
        combined.ExposedVariables.Same += Hear("same");
        combined.ExposedVariables.Different += Hear("different");
        called.ExposedVariables.On_Custom_Event += Hear("bell");
        // The round with both scripts off comes first, so anything they heard then would stand in
        // front of the three expected words.
        foreach (var on in new[] { false, true })
        {
            combined.Enabled = called.Enabled = on;
            foreach (var name in new[] { "DOOR", "BELL" })
            {
                // In the second round DOOR gives "same" and its broadcast nothing, then BELL gives
                // "different" and its broadcast "bell". The delegate has to be there in the round
                // that is switched off too, since calling null would throw.
                item.GraphCombine!(name);
                StdSendCustomEvent.Broadcast(name);
            }
        }
        Assert.Equal(["same", "different", "bell"], Heard);
    }

    /// <summary>Scripts ask such things in every frame.</summary>
    [Fact]
    public void Questions_make_no_garbage()
    {
        // A first round outside the measurement takes the allocations that happen once, such as
        // those of first use, so that the second shows what a repeated question costs.
        Hand.AskAround();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Hand.AskAround();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
