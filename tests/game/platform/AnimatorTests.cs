/*
 * Checks when an animator changes its state, when it writes its values and when its events call
 * back. Each case gets a fresh lamp with an animator of four small states and a Listener, which
 * the tracks write to and the events call by name. A listener can pass a played state on to
 * another animator through Playing, which shows how animators act on each other within one step.
 * Time runs in frames of a sixtieth of a second, and many expectations hang on a single frame.
 */
namespace Lantern.Tests;

public sealed class AnimatorTests
{
    readonly Animator animator;
    readonly Listener listener;

    public AnimatorTests()
    {
        TestWorld.Clear();
        var lamp = new SceneObject("lamp");
        // Dark comes first and is current before anything is played. Flares raises the light from
        // 0 to 1 in half a second, Flickers calls Hear in the middle of each round of .1 seconds,
        // and Falls plays Dark from an event at its very end.
        animator = lamp.Add(
            new Animator
            {
                Controller = new AnimatorController()
                    .Add("Dark", new("Dark", 1) { Tracks = [Track.Numbers<Listener>(static (lamp, light) => lamp.Light = light, (0, 0))] })
                    .Add("Flares", new("Flares", .5f) { Tracks = [Track.Numbers<Listener>(static (lamp, light) => lamp.Light = light, (0, 0), (.5f, 1))] })
                    .Add("Flickers", new("Flickers", .1f) { Loops = true, Events = [new(.05f, "Hear", "flicker")] })
                    .Add("Falls", new("Falls", .05f) { Events = [new(.05f, "Play", "Dark")] })
                    .Add(new Transition("Flares", "Dark") { Trigger = "out" })
                    .Add(new Transition("Flickers", "Flares") { When = static animator => animator.GetBool("oil") }),
            }
        );
        listener = lamp.Add(new Listener());
        World.Current.Load(lamp);
    }

    [Fact]
    public void What_is_played_becomes_current_in_the_next_step()
    {
        Assert.True(Is("Dark"));
        animator.Play("Flares");
        Assert.True(Is("Dark"));
        World.Current.Frame();
        Assert.True(Is("Flares"));
        // The frame that makes a state current does not yet move it on, so it stands at 0.
        Assert.Equal(0, animator.CurrentState().NormalizedTime);

        World.Current.Run(1);
        // One second in a clip of half a second gives 2: the time goes on counting past the end,
        // though the clip does not loop.
        Assert.InRange(animator.CurrentState().NormalizedTime, 1.99f, 2.01f);
        // Played with a starting time, the state is current at once, without a frame in between.
        animator.Play(animator.HashOf("Flares"), 0, .5f);
        Assert.Equal(.5f, animator.CurrentState().NormalizedTime);
    }

    [Fact]
    public void What_an_event_plays_waits_for_the_step_after()
    {
        animator.Play("Falls");
        // The first of these four frames makes Falls current at 0 and the other three bring it to
        // .05, where its event calls Play. The fifth frame then shows Dark.
        World.Current.Run(4 / 60f);
        Assert.True(Is("Falls"));
        World.Current.Frame();
        Assert.True(Is("Dark"));
    }

    [Fact]
    public void What_an_event_plays_on_a_later_animator_waits_too()
    {
        var other = new SceneObject("other lamp");
        var later = other.Add(new Animator { Controller = animator.Controller });
        World.Current.Load(other);
        listener.Playing = later;
        // The other animator must be in something other than Dark, or the change could not be told
        // from its first state.
        later.Play("Flares");
        animator.Play("Falls");
        World.Current.Run(4 / 60f);
        Assert.Equal("Flares", later.ClipOn());
        World.Current.Frame();
        Assert.Equal("Dark", later.ClipOn());
    }

    /// <summary>A script that goes on in such an event shows somebody and sets his state: he must not flash up in the one before.</summary>
    [Fact]
    public void Who_is_shown_in_an_event_is_seen_in_what_it_plays()
    {
        var other = new SceneObject("other lamp");
        var later = other.Add(new Animator { Controller = animator.Controller, Enabled = false });
        // The 5 is a mark that no track writes. It must be gone by the end of the very step in
        // which the event switches the animator on.
        var seen = other.Add(new Listener { Light = 5 });
        World.Current.Load(other);
        listener.Playing = later;
        animator.Play("Falls");
        World.Current.Run(4 / 60f);
        Assert.Equal(0, seen.Light);
    }

    [Fact]
    public void It_writes_its_values_for_as_long_as_it_is_on()
    {
        animator.Play("Flares");
        World.Current.Run(2);
        // Flares ended long ago, but its last value of 1 is still written over the 5 in each
        // frame.
        listener.Light = 5;
        World.Current.Frame();
        Assert.Equal(1, listener.Light);

        animator.Enabled = false;
        listener.Light = 5;
        // What is played while the animator is off is kept: nothing is written for a second, and
        // the first frame after switching on brings the 0 of Dark, not the 1 of Flares.
        animator.Play("Dark");
        World.Current.Run(1);
        Assert.Equal(5, listener.Light);
        animator.Enabled = true;
        World.Current.Frame();
        Assert.Equal(0, listener.Light);
    }

    /// <summary>Else nobody is there for a frame, when somebody comes in place of another.</summary>
    [Fact]
    public void Who_is_shown_for_the_first_time_has_his_picture_at_once()
    {
        var person = new SceneObject("person");
        var picture = person.Add(new SpriteRenderer());
        var look = Track.Steps<SpriteRenderer, Sprite>(static (seen, look) => seen.Sprite = look, (0, new(new Cut().Box(0, 0, 9, 9))));
        var hidden = person.Add(new Animator { Enabled = false, Controller = new AnimatorController().Add("Stands", new("Stands", 1) { Tracks = [look] }) });
        World.Current.Load(person);
        World.Current.Frame();
        Assert.Null(picture.Sprite);
        hidden.Enabled = true;
        // No frame has run since the switch, so switching on must itself write the first picture.
        Assert.NotNull(picture.Sprite);
    }

    [Fact]
    public void A_state_is_seen_before_it_leads_on()
    {
        // The condition already holds before the state is played. Still the first frame shows
        // Flickers, the second begins the transition, and only the third arrives at Flares.
        animator.SetBool("oil", true);
        animator.Play("Flickers");
        World.Current.Frame();
        Assert.True(Is("Flickers"));
        World.Current.Frame();
        Assert.True(Is("Flickers") && animator.InTransition);
        World.Current.Frame();
        Assert.True(Is("Flares") && !animator.InTransition);

        animator.SetTrigger("out");
        World.Current.Run(.1f);
        Assert.True(Is("Dark"));
        // The transition uses up its trigger, or it would fire again the next time Flares is
        // current.
        Assert.False(animator.GetBool("out"));
    }

    [Fact]
    public void Events_come_once_in_every_round_and_stand_still_with_the_clock()
    {
        animator.Play("Flickers");
        World.Current.Run(1);
        // Ten rounds of .1 seconds fit into the second, with one event in each.
        Assert.Equal(10, listener.Heard);
        // First the animator's own speed stands still, then the clock of the whole world. Neither
        // second may add an event.
        animator.Speed = 0;
        World.Current.Run(1);
        animator.Speed = 1;
        World.Current.TimeScale = 0;
        World.Current.Run(1);
        Assert.Equal(10, listener.Heard);
    }

    /// <summary>
    /// States are compared by the hash of their full name, which begins with the layer.
    /// </summary>
    bool Is(string state) => animator.CurrentState().Hash == Animator.Hash("Base Layer." + state);

    sealed class Listener : Behaviour
    {
        public float Light { get; set; }
        public int Heard { get; private set; }

        public void Hear(string what) => Heard++;

        public Animator? Playing { get; set; }

        /// <summary>
        /// Called by name from the event in Falls. It switches the animator on before playing, as
        /// the one in Playing may still be off.
        /// </summary>
        public void Play(string state)
        {
            var playing = Playing ?? Get<Animator>()!;
            playing.Enabled = true;
            playing.Play(state);
        }
    }
}
