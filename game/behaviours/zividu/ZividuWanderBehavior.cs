using System.Numerics;

namespace Lantern;

/// <summary>Lets a small creature roam: it wanders for a while, rests, and wanders on.</summary>
public sealed class ZividuWanderBehavior : Behaviour
{
    /// <summary>After so many places that are too near, it crosses its circle.</summary>
    const int Tries = 3;

    public float WanderingSeconds { get; set; } = 2;
    public float WaitingSeconds { get; set; } = 2;

    /// <summary>How much longer than that it may rest.</summary>
    public float RandomWaitOffset { get; set; } = 2;

    /// <summary>While it wanders, it changes its mind this often; with 0 it never rests.</summary>
    public float frequencySeconds { get; set; }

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
        for (var tries = 0; tries < Tries; tries++)
        {
            var candidate = locomotion.ClampDestination(CalculateDestination());
            if (Vector3.DistanceSquared(candidate, locomotion.Position) >= minimum * minimum)
                return candidate;
        }
        return locomotion.CalculateFurthestPoint();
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
            for (var remaining = WanderingSeconds; remaining > 0; remaining -= frequencySeconds)
            {
                yield return Wait.Seconds(frequencySeconds);
                if (!locomotion.IsDestroyed)
                    locomotion.SetDestination(CalculateNewDestination());
            }
            yield return Wait.Seconds(WaitingSeconds + World.Current.Random.NextSingle() * RandomWaitOffset);
        }
    }
}
