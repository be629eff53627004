/*
 * Holds short chains that each show one rule of how steps wait, restart, stop and join. A chain
 * writes words into Heard as it passes, and ChainTests compares their order. The public methods
 * are started by name from there, while the constructor ties others to a reaction, a trigger and
 * two custom events. The private chains at the end are the shared steps that wait and then say a
 * word.
 */
namespace Lantern.Graphs;

/// <summary>One method for each rule of chains; what it does is heard in order.</summary>
public sealed class ChainCasesGraph : Graph
{
    /// <summary>
    /// One delay for the whole graph, so StopDelay can reach a wait that was begun in SayNamed.
    /// </summary>
    readonly StdDelay named = new();

    public List<string> Heard { get; } = [];

    public ChainCasesGraph()
    {
        OnReact(Wait);
        OnTriggerOnce(async () => Heard.Add("entered"));
        OnCustomEvent("FAIL", () => CallBeside(Fail));
        OnCustomEvent("AWAIT_TASK", () => CallBeside(AwaitTask));
        named.Stopped += (_, _) => Heard.Add("stopped");
    }

    public async Chain Awaited()
    {
        await Say("later", 1);
        Heard.Add("after");
    }

    public async Chain Discarded()
    {
        // A chain runs at its call up to its first wait, and without an await the caller goes on
        // from there.
        _ = Say("later", 1);
        Heard.Add("at once");
    }

    public async Chain OutAndEvent()
    {
        var said = Say("later", 1);
        Heard.Add("at once");
        // The chain was started two lines earlier and is awaited here, so one call serves both the
        // step at once and the step after its end.
        await said;
        Heard.Add("after");
    }

    public async Chain DepthFirst()
    {
        _ = Inner();
        Heard.Add("outer");

        async Chain Inner()
        {
            Heard.Add("inner");
            await Say("later", 1);
        }
    }

    public async Chain SameLineRestarts()
    {
        // Both calls wait at the same line of Say. The second restarts that wait and the first
        // never gets past it, so "second" alone is heard.
        foreach (var word in new[] { "first", "second" })
            _ = Say(word, 1);
    }

    public async Chain SameLineForSeveralThings()
    {
        // The word is handed to the delay as its "of", which keeps the two waits at one line
        // apart.
        foreach (var word in new[] { "first", "second" })
            _ = SayApart(word);
    }

    public async Chain OneWordTwice()
    {
        CutsceneStart();
        // Both waits begin during the cutscene, so its end has to wake two listeners, in the order
        // in which they began.
        _ = Then("first", PlayerIsFree());
        _ = Then("second", PlayerIsFree());
        await Delay(.5f);
        CutsceneEnd();

        async Chain Then(string word, Chain chain)
        {
            await chain;
            Heard.Add(word);
        }
    }

    public async Chain Stopped()
    {
        _ = SayNamed("never");
        StopDelay(named);
        // Heard before "stopped": the delay announces its stop after StopDelay has returned.
        Heard.Add("stopping");
    }

    public async Chain FirstOfTwo()
    {
        // The slower chain is not cut off by the faster: "early" comes after one second, then
        // "after", and "late" still follows at two.
        await Chain.First(Say("early", 1), SayNamed("late"));
        Heard.Add("after");
    }

    public async Chain OneFrameLater()
    {
        await DelayFrame();
        Heard.Add("next frame");
    }

    public async Chain DelaysOfNothing()
    {
        await Delay(0);
        // Time is read after a first empty delay, so the second has to take a frame of its own for
        // the clock to move on.
        var first = World.Current.Time;
        await Delay(0);
        Heard.Add(World.Current.Time > first ? "a frame each" : "both in one frame");
    }

    /// <summary>Neither the return to idle nor the old state may cut off what follows.</summary>
    public async Chain AnimationAfterAnimation()
    {
        var controller = new AnimatorController().Add("Idle", new("Idle", 1)).Add("RiseUp", new("RiseUp", 1)).Add("Wave", new("Wave", 1));
        var animator = Self.Add(new Animator { Controller = controller });
        Self.Add(new CharacterPlayerController());
        SetPlayerCharacter("", Self);
        await PlayCharacterAnimation("", Act_PlayCharacterAnimation.AnimationActionStates.RiseUp, backToIdle: true);
        // Begun right after a movement that returns to idle. One frame later the wave must still
        // be running, or the return to idle has cut it off.
        var wave = PlayCharacterCustomAnimation("", "Wave");
        await DelayFrame();
        Heard.Add(wave.IsCompleted ? "cut off" : animator.ClipOn());
        await PlayCharacterAnimation("", Act_PlayCharacterAnimation.AnimationActionStates.RiseUp, backToIdle: true);
        await DelayFrame();
        Heard.Add(animator.ClipOn());
    }

    public async Chain NeverEndsTheCaller()
    {
        Heard.Add("before");
        await Chain.Never;
        Heard.Add("never");
    }

    public async Chain Joined()
    {
        // A is done after one second and finds B missing; B is done after two and finds both, so
        // it is B that goes on.
        _ = Branch("A", "B", 1);
        _ = Branch("B", "A", 2);
    }

    /// <summary>An endless loop of nodes that end within their call must not grow the stack.</summary>
    public async Chain ManyAtOnce()
    {
        for (var i = 0; i < 100_000; i++)
            await Run(new Immediate(), node => node.In());
        Heard.Add("done");
    }

    async Chain Wait()
    {
        await Think("A_LINE");
        Heard.Add("read");
    }

    async Chain CallBeside(Func<Chain> chain)
    {
        // The failing chain is awaited one level down. Its caller never reaches its last word,
        // while this chain, which does not await it, still says "beside".
        _ = Caller(chain);
        Heard.Add("beside");
    }

    async Chain Caller(Func<Chain> chain)
    {
        await chain();
        Heard.Add("never");
    }

    async Chain AwaitTask()
    {
        await Task.Delay(1);
        Heard.Add("never");
    }

    async Chain Fail()
    {
        // The wait moves the exception to a later frame, when the call that began the chain has
        // long returned.
        await Delay(1);
        throw new InvalidOperationException("planted");
    }

    async Chain Say(string word, float seconds)
    {
        await Delay(seconds);
        Heard.Add(word);
    }

    async Chain SayApart(string word)
    {
        await Delay(1, of: word);
        Heard.Add(word);
    }

    async Chain SayNamed(string word)
    {
        await Delay(named, 2);
        Heard.Add(word);
    }

    async Chain Branch(string own, string other, float seconds)
    {
        await Delay(seconds, of: own);
        if (BothDone(own, other))
            Heard.Add("joined by " + own);
    }

    sealed class Immediate : LatentNode
    {
        public void In() => Finish(null);
    }
}
