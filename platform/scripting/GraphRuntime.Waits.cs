using System.Runtime.CompilerServices;

namespace Lantern.Platform.Scripting;

// What a graph waits for, and the nodes that have a place in its source.
public abstract partial class GraphRuntime
{
    readonly List<Chain> waits = [];
    readonly Dictionary<(Type Node, string? File, int Line, object? Of), GraphLogic> sites = [];

    /// <summary>Calls a latent node's socket. A node called again while it waits forgets the earlier call.</summary>
    protected Chain Run<T>(T node, Action<T> socket)
        where T : LatentNode
    {
        Forget(node);
        var wait = new Chain();
        node.Waiting = wait;
        if (destroyed)
            wait.Drop();
        waits.RemoveAll(static old => old.IsOver);
        waits.Add(wait);
        socket(node);
        return wait;
    }

    /// <summary>A delay with a name is meant to begin anew; at a place of the source, two things have been taken for one.</summary>
    void Forget(LatentNode node)
    {
        if (node.Waiting is { IsAwaited: true } && sites.FirstOrDefault(site => site.Value == node).Key is { File: { } file } place)
            GraphDebug.Warning($"{GetType().Name} runs {file}:{place.Line} again before it has ended: what awaited it never goes on");
        node.Waiting?.Drop();
    }

    /// <summary>The one node of that class at that place of the source, for that thing.</summary>
    protected T Site<T>(string? file, int line, object? of = null)
        where T : GraphLogic, new()
    {
        var site = (typeof(T), file, line, of);
        if (!sites.TryGetValue(site, out var node))
        {
            node = Own(new T());
            sites.Add(site, node);
        }
        return (T)node;
    }

    protected Chain Delay(float seconds, object? of = null, [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Run(Site<StdDelay>(file, line, of), node => node.In(seconds));

    /// <summary>A delay with a name, for those that are stopped or started from several places.</summary>
    protected Chain Delay(StdDelay node, float seconds) => Run(Own(node), delay => delay.In(seconds));

    /// <summary>Nothing follows what waits for it, but its Stopped event comes.</summary>
    protected void StopDelay(StdDelay node) => Own(node).Stop();

    protected Chain DelayFrame([CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Run(Site<StdDelay>(file, line), node => node.In(0, SingleFrame: true));
}
