using System.Numerics;

namespace Lantern;

/// <summary>Lets a small creature roam: it wanders for a while, rests, and wanders on.</summary>
public sealed class ZividuWanderBehavior : Behaviour
{
    /// <summary>How often it looks for a place that is farther away.</summary>
    const int Tries = 3;

    public float WanderingSeconds { get; set; } = 2;
    public float WaitingSeconds { get; set; } = 2;

    /// <summary>How much longer than that it may rest.</summary>
    public float RandomWaitOffset { get; set; } = 2;

    /// <summary>While it wanders, it changes its mind this often.</summary>
    public float frequencySeconds { get; set; } = .5f;

    /// <summary>It goes to a place within such a circle, so far before its nose.</summary>
    public float radius { get; set; } = 1;
    public float offset { get; set; } = 1;
    public ZividuMovement? locomotion { get; set; }

    public Vector3 CalculateDestination()
    {
        var ahead = World.Current.Random.InsideCircle() * radius + locomotion!.GetDirection() * offset;
        return new(locomotion.Position.X + ahead.X, locomotion.Position.Y + ahead.Y, 0);
    }

    public Vector3 CalculateNewDestination()
    {
        var minimum = locomotion!.Speed * frequencySeconds;
        var candidate = locomotion.ClampDestination(CalculateDestination());
        for (var tries = 0; Vector3.DistanceSquared(candidate, locomotion.Position) < minimum * minimum; tries++)
        {
            if (tries == Tries)
                return locomotion.CalculateFurthestPoint();
            candidate = locomotion.ClampDestination(CalculateDestination());
        }
        return candidate;
    }

    protected override void Start()
    {
        if (locomotion != null)
        {
            StartRoutine(updateDestination());
            return;
        }
        Log.Error("No locomotion");
        World.Current.Destroy(this);
    }

    IEnumerator<Wait?> updateDestination()
    {
        while (!locomotion!.IsDestroyed)
        {
            // one who never stopped thinking would never rest
            for (var remaining = WanderingSeconds; remaining > 0; remaining -= MathF.Max(frequencySeconds, World.FrameSeconds))
            {
                yield return Wait.Seconds(frequencySeconds);
                if (!locomotion.IsDestroyed)
                    locomotion.SetDestination(CalculateNewDestination());
            }
            yield return Wait.Seconds(WaitingSeconds + World.Current.Random.NextSingle() * RandomWaitOffset);
        }
    }
}
