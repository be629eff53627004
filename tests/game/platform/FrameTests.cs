/*
 * Checks the order in which a world calls its behaviours, how routines wait, how scenes replace
 * one another, and how objects are copied, placed and called by name. Nearly all cases write into
 * one static list: a Witness notes each step of its life, and the routines note how far they have
 * come. Heard returns that list and empties it, so each check covers only what happened since the
 * last. World.Current.Frame runs one step and Run as many as fit into the given seconds, at sixty
 * a second.
 */
using System.Numerics;

namespace Lantern.Tests;

/// <summary>The order of a frame, the life of behaviours, routines, and one scene after another.</summary>
public sealed class FrameTests
{
    /// <summary>
    /// Static, so that static routines and the nested Witness can reach it. It therefore outlives
    /// each test, and the constructor has to empty it.
    /// </summary>
    static readonly List<string> heard = [];

    public FrameTests()
    {
        TestWorld.Clear();
        heard.Clear();
    }

    [Fact]
    public void Behaviours_live_in_the_order_of_the_scene()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child");
        child.SetParent(parent);
        parent.Add(new Witness());
        child.Add(new Witness());
        var off = child.Add(new Witness { Label = "off", Enabled = false });
        World.Current.Load(parent);
        // The parent is created and on before the child begins. Within the child both behaviours
        // are created before one is on, and the one that is off is created all the same.
        Assert.Equal(["parent created", "parent on", "child created", "off created", "child on"], Heard());

        World.Current.Frame();
        Assert.Equal(["parent starts", "child starts", "parent updates", "child updates"], Heard());

        off.Enabled = true;
        // Destroying waits until the updates of the coming frame are over, so all three still
        // update. Then the child goes before the parent, and each behaviour is off before it is
        // gone.
        World.Current.Destroy(parent);
        World.Current.Frame();
        string[] last = ["off on", "off starts", "parent updates", "child updates", "off updates", "child off", "child gone", "off off", "off gone"];
        Assert.Equal([.. last, "parent off", "parent gone"], Heard());
        // The variable still holds the object, but OrNull turns a destroyed one into null.
        Assert.Null(child.OrNull());
    }

    [Fact]
    public void What_is_switched_off_is_created_when_it_is_first_switched_on()
    {
        var thing = new SceneObject("thing") { Active = false };
        thing.Add(new Witness());
        World.Current.Load(thing);
        World.Current.Frame();
        Assert.Empty(Heard());
        // Find passes over what is switched off.
        Assert.Null(World.Current.Find("thing"));

        thing.Active = true;
        Assert.Equal(["thing created", "thing on"], Heard());
        thing.Active = false;
        World.Current.Frame();
        // Switched off again before a frame came, it neither started nor updated.
        Assert.Equal(["thing off"], Heard());
    }

    [Fact]
    public void Routines_wait_for_one_another()
    {
        var witness = Add();
        witness.StartRoutine(Outer());
        // A routine runs up to its first wait as soon as it is started, here through the inner one
        // as well, with no frame in between.
        Assert.Equal(["outer", "inner"], Heard());
        World.Current.Frame();
        // The outer routine goes on in the same frame in which the inner one ends.
        Assert.Equal(["inner ends", "outer goes on"], Heard());
        World.Current.Frame();
        // The wait for a frame ends in this frame, and the wait for the frame's end that follows
        // it is over in the same one.
        Assert.Equal(["frame end"], Heard());
        // Half a second is too short for the wait of one second; with the next .6 it is passed.
        World.Current.Run(.5f);
        Assert.Empty(Heard());
        World.Current.Run(.6f);
        Assert.Equal(["a second later"], Heard());

        IEnumerator<Wait?> Outer()
        {
            heard.Add("outer");
            yield return witness.StartRoutine(Inner());
            heard.Add("outer goes on");
            yield return Wait.Frame;
            yield return Wait.FrameEnd;
            heard.Add("frame end");
            yield return Wait.Seconds(1);
            heard.Add("a second later");
        }

        IEnumerator<Wait?> Inner()
        {
            heard.Add("inner");
            yield return Wait.Frame;
            heard.Add("inner ends");
        }
    }

    [Fact]
    public void A_wait_for_the_next_frame_begun_in_an_update_lasts_until_then()
    {
        var thing = new SceneObject("thing");
        var clock = thing.Add<StdUpdate>();
        World.Current.Load(thing);
        List<int> frames = [];
        // The routine starts in the middle of the first frame's updates. Its wait must not end in
        // that same frame, so the numbers noted are 1 and 2.
        clock.OnUpdate += (_, _) => clock.StartRoutine(Count());
        World.Current.Frame();
        Assert.Equal([1], frames);
        // Off, the clock starts no second routine, while the one already begun goes on.
        clock.Enabled = false;
        World.Current.Run(1);
        Assert.Equal([1, 2], frames);
        Assert.Contains("planted", Assert.Single(TestWorld.Errors));

        IEnumerator<Wait?> Count()
        {
            frames.Add(World.Current.FrameCount);
            yield return Wait.Frame;
            frames.Add(World.Current.FrameCount);
            // A condition that throws ends the routine: one error is told of, however many frames
            // follow, and the 0 is never added.
            yield return Wait.For(() => throw new InvalidOperationException("planted"));
            frames.Add(0);
        }
    }

    [Fact]
    public void A_wait_for_the_frames_end_begun_there_lasts_a_frame()
    {
        Add().StartRoutine(Count());
        World.Current.Run(3 / 60f);
        // Each wait lasts until the end of the next frame. Were it over at once, this endless loop
        // would never leave the first one.
        Assert.Equal(["end", "end", "end"], Heard());

        static IEnumerator<Wait?> Count()
        {
            while (true)
            {
                yield return Wait.FrameEnd;
                heard.Add("end");
            }
        }
    }

    [Fact]
    public void Routines_outlive_their_behaviours_switch_but_not_their_object()
    {
        var witness = Add();
        witness.StartRoutine(Count());
        witness.Enabled = false;
        World.Current.Frame();
        Assert.Equal(["step"], Heard());
        // Switching the object off ends its routines, and switching it on again does not bring
        // them back. The behaviour's own switch, used above, leaves them running.
        witness.Object.Active = false;
        witness.Object.Active = true;
        World.Current.Frame();
        Assert.Empty(Heard());

        static IEnumerator<Wait?> Count()
        {
            while (true)
            {
                yield return Wait.Frame;
                heard.Add("step");
            }
        }
    }

    [Fact]
    public void The_games_clock_stands_while_it_is_paused()
    {
        var witness = Add();
        World.Current.TimeScale = 0;
        World.Current.Run(2);
        Assert.Equal(0, World.Current.Time);
        Assert.Equal(2, World.Current.RealTime, .01f);
        // Two seconds are 120 frames, and updates come in each of them though the game's time
        // stays at 0.
        Assert.Equal(120, witness.Updates);
    }

    [Fact]
    public void A_scene_takes_the_place_of_another_at_the_frames_end()
    {
        World.Current = new()
        {
            Scenes = new SceneList()
                .Add("First", () => [Named("one")])
                .Add("Second", () => [Named("two")])
                .Add("Broken", () => throw new InvalidOperationException("planted")),
        };
        World.Current.Load(new SceneObject("kept") { StaysAcrossScenes = true });
        // Scene names are found whatever their case, and the change waits for the end of the
        // frame.
        World.Current.LoadScene("FIRST");
        Assert.Null(World.Current.Find("one"));
        World.Current.Frame();
        Assert.Equal("First", World.Current.ActiveScene);

        // A scene loaded besides joins the active one without replacing it. What is returned can
        // be waited for by a routine.
        var besides = World.Current.LoadSceneBesides("second");
        Add().StartRoutine(AwaitLoad(besides));
        World.Current.Frame();
        World.Current.Frame();
        Assert.Equal("First", World.Current.ActiveScene);
        Assert.Equal("one two", $"{World.Current.Find("one")} {World.Current.Find("two")}");
        Assert.Contains("loaded", Heard());

        // An unknown name and a scene that throws while it is built each leave one error and the
        // old scene in place.
        World.Current.LoadScene("nowhere");
        World.Current.Frame();
        World.Current.LoadScene("broken");
        World.Current.Frame();
        Assert.Equal(2, TestWorld.Errors.Count);
        Assert.NotNull(World.Current.Find("one"));

        World.Current.LoadScene("Second");
        World.Current.Frame();
        // A plain load clears away what was there, except what is marked to stay across scenes.
        Assert.Null(World.Current.Find("one"));
        Assert.NotNull(World.Current.Find("kept"));

        static SceneObject Named(string name) => new(name);

        static IEnumerator<Wait?> AwaitLoad(Wait load)
        {
            yield return load;
            heard.Add("loaded");
        }
    }

    [Fact]
    public void A_copy_points_into_itself()
    {
        var original = new SceneObject("thing") { LocalPosition = new(1, 2, 3) };
        var part = new SceneObject("part") { LocalPosition = new(0, 1, 0) };
        part.SetParent(original, keepsPlace: false);
        // The references point to its own child and to itself. In the copy they must lead to the
        // copy's parts, not back to these.
        var witness = original.Add(new Witness { Target = part, Targets = [part, original] });
        witness.Heard = () => { };
        World.Current.Load(original);

        var copy = World.Current.Copy(original, new Vector3(5, 0, 0));
        var twin = copy.Get<Witness>()!;
        Assert.Equal("thing(Clone)", copy.Name);
        Assert.Same(copy.Children[0], twin.Target);
        Assert.Equal([copy.Children[0], copy], twin.Targets);
        // The copy stands at (5, 0, 0) and its part keeps the local (0, 1, 0).
        Assert.Equal(new Vector3(5, 1, 0), twin.Target!.Position);
        // Delegates are not carried over, for they could still act on the original.
        Assert.Null(twin.Heard);
        Assert.True(twin.IsLive);
    }

    [Fact]
    public void Children_turn_and_grow_with_their_parent()
    {
        var parent = new SceneObject("parent") { LocalPosition = new(10, 0, 0), LocalScale = new(-2, 2, 1) };
        var child = new SceneObject("child") { LocalPosition = new(1, 1, 0) };
        child.SetParent(parent, keepsPlace: false);
        // The local (1, 1) times (-2, 2) is (-2, 2), and with the parent at 10 this gives (8, 2).
        // Backwards, (12, 4) is (2, 4) from the parent, and divided by the scale (-1, 2).
        Assert.Equal(new Vector3(8, 2, 0), child.Position);
        child.Position = new(12, 4, 0);
        Assert.Equal(new Vector3(-1, 2, 0), child.LocalPosition);
        parent.LocalScale = Vector3.One;
        parent.LocalRotation = new(0, 180, 0);
        // Half a turn about the upright axis makes the local -1 into +1, hence 11; the tolerance
        // is for rounding.
        Assert.Equal(11, child.Position.X, .001f);
    }

    [Fact]
    public void A_fault_of_one_behaviour_does_not_stop_the_frame()
    {
        var thing = new SceneObject("thing");
        // The faulty one is added first, so the witness after it shows that the frame went on.
        thing.Add(new Faulty());
        thing.Add(new Witness());
        World.Current.Load(thing);
        World.Current.Frame();
        Assert.Contains("thing updates", Heard());
        Assert.Contains("thing/Faulty", Assert.Single(TestWorld.Errors));
    }

    [Fact]
    public void Operations_are_called_by_their_name()
    {
        var thing = Add().Object;
        // The overload is chosen by whether a word is given. A name that nobody has is passed over
        // in silence.
        thing.Send("Hear", "a word");
        thing.Send("Hear");
        thing.Send("Unheard");
        Assert.Equal(["a word", "nothing"], Heard());
    }

    /// <summary>
    /// The witness is quiet, so that only the routines and calls under test write into the list.
    /// </summary>
    static Witness Add()
    {
        var thing = new SceneObject("thing");
        var witness = thing.Add(new Witness { IsQuiet = true });
        World.Current.Load(thing);
        return witness;
    }

    static string[] Heard()
    {
        string[] all = [.. heard];
        heard.Clear();
        return all;
    }

    sealed class Faulty : Behaviour
    {
        protected override void Update() => throw new InvalidOperationException("planted");
    }

    /// <summary>
    /// Writes each step of its life into the shared list, under its label or else the name of its
    /// object. The targets and the delegate serve only the test of copying.
    /// </summary>
    sealed class Witness : Behaviour
    {
        public string Label { get; set; } = "";
        public bool IsQuiet { get; set; }
        public SceneObject? Target { get; set; }
        public List<SceneObject> Targets { get; set; } = [];
        public Action? Heard { get; set; }
        public int Updates { get; private set; }

        public void Hear(string word) => heard.Add(word);

        public void Hear() => heard.Add("nothing");

        protected override void OnCreate() => Say("created");

        protected override void OnEnable() => Say("on");

        protected override void Start() => Say("starts");

        protected override void Update()
        {
            Updates++;
            Say("updates");
        }

        protected override void OnDisable() => Say("off");

        protected override void OnDestroy() => Say("gone");

        void Say(string what)
        {
            if (!IsQuiet)
                heard.Add($"{(Label == "" ? Object.Name : Label)} {what}");
        }
    }
}
