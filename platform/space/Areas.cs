using System.Numerics;

namespace Lantern.Platform;

/// <summary>Knows which colliders lie where, and tells triggers who comes and goes.</summary>
public sealed class Areas(World world)
{
    readonly List<Meeting> meetings = [];

    /// <summary>Never changed, only replaced: whoever is told of a meeting may change the scene.</summary>
    (Collider Collider, RigidBody? Body)[] present = [];
    int edition;

    /// <summary>The colliders of a layer at a point, the nearest first: what comes later in the scene. No more than that many.</summary>
    public IReadOnlyList<Collider> At(Vector2 point, string layer, int most = int.MaxValue)
    {
        Survey();
        var found = new Collider[Math.Min(most, present.Length)];
        return found[..At(point, layer, found)];
    }

    /// <summary>The same for every frame: fills the list, and tells how many there are.</summary>
    /// <inheritdoc cref="Collider.Contains"/>
    public int At(Vector2 point, string layer, Collider[] found, float least = 0)
    {
        Survey();
        var count = 0;
        for (var i = present.Length - 1; i >= 0 && count < found.Length; i--)
        {
            var collider = present[i].Collider;
            if (collider.IsLive && collider.Object.Layer == layer && collider.Contains(point, least))
                found[count++] = collider;
        }
        return count;
    }

    /// <summary>Whoever goes from one area straight into the next leaves the first before he is in the second.</summary>
    internal void Step()
    {
        Survey();
        meetings.RemoveAll(static meeting => !meeting.Holds);
        for (var i = 0; i < meetings.Count; i++)
        {
            if (!meetings[i].Holds || meetings[i].Touches)
                continue;
            var over = meetings[i];
            meetings.RemoveAt(i--);
            over.Tell(static (behaviour, other) => behaviour.OnTriggerExit(other));
        }
        for (var i = 0; i < meetings.Count; i++)
            meetings[i].Tell(static (behaviour, other) => behaviour.OnTriggerStay(other));
        foreach (var (trigger, body) in present)
        {
            if (trigger.IsTrigger && trigger.IsLive)
                Meet(trigger, body);
        }
    }

    /// <summary>Things that stand still never meet, nor do the parts of one body.</summary>
    void Meet(Collider trigger, RigidBody? body)
    {
        foreach (var (other, otherBody) in present)
        {
            // a handler may have switched either of them off
            if (otherBody == body || !other.IsLive || !trigger.IsLive || !trigger.Notices(other) || !trigger.Touches(other))
                continue;
            var meeting = new Meeting(trigger, other, (trigger.Life, other.Life));
            if (meetings.Contains(meeting))
                continue;
            meetings.Add(meeting);
            meeting.Tell(static (behaviour, other) => behaviour.OnTriggerEnter(other));
        }
    }

    void Survey()
    {
        var all = world.UpdateLists.All;
        if (edition == world.UpdateLists.Edition)
            return;
        edition = world.UpdateLists.Edition;
        present = [.. all.OfType<Collider>().Select(collider => (collider, BodyOf(collider.Object)))];
    }

    static RigidBody? BodyOf(SceneObject? thing)
    {
        while (thing != null && thing.Get<RigidBody>() == null)
            thing = thing.Parent;
        return thing?.Get<RigidBody>();
    }

    /// <param name="Lives">Of both: switched off and on again, they meet anew.</param>
    readonly record struct Meeting(Collider Trigger, Collider Other, (int, int) Lives)
    {
        /// <summary>What is switched off or gone is forgotten, without an exit.</summary>
        public bool Holds => Trigger.IsLive && Other.IsLive && Lives == (Trigger.Life, Other.Life);
        public bool Touches => Trigger.Touches(Other);

        public void Tell(Action<Behaviour, Collider> what)
        {
            var listeners = Trigger.Object.Behaviours;
            for (var i = 0; i < listeners.Count && Holds; i++)
            {
                try
                {
                    what(listeners[i], Other);
                }
                catch (Exception exception)
                {
                    Log.Exception(listeners[i], exception);
                }
            }
        }
    }
}
