using Lantern.Art;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>A room's picture at the size of the screen. When that changes, the old one serves until the new one is baked.</summary>
sealed class BakedRoom(Scene scene, Func<SKImage, SKImage> handOver) : IDisposable
{
    /// <summary>Half of the cores: the others keep the room that is still in view smooth.</summary>
    static readonly TaskFactory spareCores = new(
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 2)).ConcurrentScheduler
    );

    readonly Dictionary<Prop, Shot> shots = [];
    LateShots? late;
    Task<Baked>? next;
    int height;

    /// <summary>None while the first is being baked.</summary>
    public Baked? Baked { get; private set; }

    /// <summary>When it was last asked for.</summary>
    public int Seen { get; set; }

    /// <param name="isAhead">Nobody is waiting for it yet.</param>
    public void Fit(int pixels, bool isAhead = false)
    {
        if (next is { IsCompleted: true } && !isAhead)
            Take(next);
        if (next != null || height == pixels)
            return;
        height = pixels;
        next = (isAhead ? spareCores : Task.Factory).StartNew(() => SceneBaker.Bake(scene, pixels));
    }

    public void Wait()
    {
        Finish();
        Fit(height);
    }

    /// <summary>Waits for the drawing that has begun, without taking it.</summary>
    public void Finish() => next?.ContinueWith(static _ => { }).Wait();

    /// <summary>A thing of the room, also one that came to it later.</summary>
    public Shot Shot(Prop prop) => shots.GetValueOrDefault(prop) ?? late!.Find(prop, Seen);

    public void Dispose()
    {
        next?.ContinueWith(static unwanted => unwanted.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        Clear();
    }

    void Take(Task<Baked> done)
    {
        next = null;
        if (done.Exception is { } exception)
        {
            Log.Exception("The picture of a room is missing", exception.GetBaseException());
            done = Task.FromResult(
                SceneBaker.Bake(
                    new()
                    {
                        Width = scene.Width,
                        Top = scene.Top,
                        Mood = scene.Mood,
                    },
                    height
                )
            );
        }
        Clear();
        Baked = done.Result with { Backs = [.. done.Result.Backs.Select(handOver)] };
        late = new(Baked);
        foreach (var shot in Baked.Sprites.Concat(Baked.Looks))
            shots.Add(shot.Prop, shot);
    }

    void Clear()
    {
        shots.Clear();
        late?.Dispose();
        Baked?.Dispose();
        Baked = null;
    }
}
