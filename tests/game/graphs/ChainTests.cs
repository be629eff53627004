/*
 * Runs the chains of ChainCasesGraph and compares the words they leave in Heard, then checks what
 * surrounds them: warnings, errors, reactions, and switching off or destroying the graph's object.
 * Each test loads a fresh graph component, starts a chain by reflection, custom event or reaction,
 * and lets the world run or dismisses a text. The constructor opens a new world each time.
 */
using System.Runtime.CompilerServices;

namespace Lantern.Tests;

/// <summary>The order in which a graph's steps run.</summary>
public sealed class ChainTests
{
    public ChainTests() => TestWorld.Open();

    [Theory]
    [InlineData(nameof(ChainCasesGraph.Awaited), "later, after")]
    [InlineData(nameof(ChainCasesGraph.Discarded), "at once, later")]
    [InlineData(nameof(ChainCasesGraph.OutAndEvent), "at once, later, after")]
    [InlineData(nameof(ChainCasesGraph.DepthFirst), "inner, outer, later")]
    [InlineData(nameof(ChainCasesGraph.SameLineRestarts), "second")]
    [InlineData(nameof(ChainCasesGraph.SameLineForSeveralThings), "first, second")]
    [InlineData(nameof(ChainCasesGraph.OneWordTwice), "first, second")]
    [InlineData(nameof(ChainCasesGraph.Stopped), "stopping, stopped")]
    [InlineData(nameof(ChainCasesGraph.FirstOfTwo), "early, after, late")]
    [InlineData(nameof(ChainCasesGraph.OneFrameLater), "next frame")]
    [InlineData(nameof(ChainCasesGraph.DelaysOfNothing), "a frame each")]
    [InlineData(nameof(ChainCasesGraph.AnimationAfterAnimation), "Wave, Idle")]
    [InlineData(nameof(ChainCasesGraph.NeverEndsTheCaller), "before")]
    [InlineData(nameof(ChainCasesGraph.Joined), "joined by B")]
    [InlineData(nameof(ChainCasesGraph.ManyAtOnce), "done")]
    public void Steps_run_in_order(string rule, string heard)
    {
        var graph = TestWorld.Load(new ChainCasesGraph_Component()).ExposedVariables;
        // The method is found by its name and has no parameters. Invoking it runs the chain up to
        // its first wait; the rest happens while the world runs.
        _ = (Chain)typeof(ChainCasesGraph).GetMethod(rule)!.Invoke(graph, null)!;
        // Longer than the longest wait of two seconds, so a word that must not be heard would have
        // had its time.
        World.Current.Run(3);
        Assert.Equal(heard, string.Join(", ", graph.Heard));
        Assert.Empty(TestWorld.Errors);
    }

    [Fact]
    public void A_wait_that_another_replaces_is_named()
    {
        using var log = new LogCapture();
        _ = TestWorld.Load(new ChainCasesGraph_Component()).ExposedVariables.SameLineRestarts();
        // Exactly one warning is allowed, and it has to name the source file in which the wait was
        // replaced.
        Assert.Contains("ChainCasesGraph.cs:", Assert.Single(log.Lines, line => line.StartsWith("Warning")));
    }

    [Theory]
    [InlineData("FAIL", "planted")]
    [InlineData("AWAIT_TASK", "awaits chains only")]
    public void An_exception_names_its_line_and_ends_only_its_callers(string way, string complaint)
    {
        var component = TestWorld.Load(new ChainCasesGraph_Component());
        component.Object.Get<StdCustomEvent>()!.Receive(way);
        World.Current.Run(2);
        // The word after the awaited chain is missing, so its caller ended with it, while the
        // chain beside it went on.
        Assert.Equal(["beside"], component.ExposedVariables.Heard);
        var error = Assert.Single(TestWorld.Errors);
        Assert.Contains(complaint, error);
        Assert.Contains("ChainCasesGraph.cs:line", error);
    }

    [Fact]
    public void A_graph_started_again_while_a_text_is_read_goes_on_twice()
    {
        var component = TestWorld.Load(new ChainCasesGraph_Component());
        component.Object.Get<InteractiveObject>()!.GraphReact!();
        // Unlike a delay at one line, the wait for a text is not replaced by a second one: a
        // single dismissal lets both runs go on.
        component.Object.Get<InteractiveObject>()!.GraphReact!();
        TestWorld.DismissText();
        Assert.Equal(["read", "read"], component.ExposedVariables.Heard);
    }

    [Fact]
    public void A_graph_of_another_version_does_not_run()
    {
        var version = GraphMaster.Version;
        GraphMaster.Version = "0";
        var component = TestWorld.Load(new ChainCasesGraph_Component());
        // The version is static, so it is put back before the checks; a failing one would
        // otherwise leave it changed for other tests.
        GraphMaster.Version = version;
        Assert.Null(component.Object.Get<InteractiveObject>()!.GraphReact);
        Assert.Single(TestWorld.Errors);
    }

    [Fact]
    public void A_graph_switched_off_hears_nothing_but_ends_what_it_began()
    {
        var component = TestWorld.Load(new ChainCasesGraph_Component());
        var owner = component.Object;
        // Reads the reaction anew at each call and allows for none.
        var react = () => owner.Get<InteractiveObject>()!.GraphReact?.Invoke();
        react();
        owner.Active = false;
        react();
        // The text was opened before the graph was switched off, so its chain still says "read";
        // the reaction in between added nothing.
        TestWorld.DismissText();
        Assert.Equal(["read"], component.ExposedVariables.Heard);

        owner.Active = true;
        // The object gets a frame to come back to life before it is asked again.
        World.Current.Frame();
        react();
        TestWorld.DismissText();
        Assert.Equal(["read", "read"], component.ExposedVariables.Heard);
    }

    [Fact]
    public void A_destroyed_graph_stops_and_is_forgotten()
    {
        var graph = LeaveWaiting();
        GC.Collect();
        Assert.False(graph.IsAlive);

        // The component and its graph live in a method of their own that is not inlined. Locals of
        // the test itself could keep them alive past the collection, and the check would fail
        // without any real leak.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference LeaveWaiting()
        {
            var component = TestWorld.Load(new ChainCasesGraph_Component());
            // Leaves a chain waiting for a text, so that a wait still holding on to the graph
            // would be found.
            component.Object.Get<InteractiveObject>()!.GraphReact!.Invoke();
            World.Current.Destroy(component.Object);
            World.Current.Frame();
            World.Current.Frame();
            return new(component.ExposedVariables);
        }
    }
}
