using System.Numerics;

namespace Lantern.Platform;

/// <summary>The fingers on the screen. One that lifts is still there in the frame in which it does.</summary>
public sealed class Touches
{
    readonly List<Finger> fingers = [];
    readonly List<Touch> touches = [];

    public bool AreSupported { get; set; }

    public int Count => touches.Count;

    public Touch this[int index] => touches[index];

    public List<Touch>.Enumerator GetEnumerator() => touches.GetEnumerator();

    /// <param name="id">Any number by which the host knows the finger.</param>
    public void Begin(long id, float x, float y)
    {
        if (Find(id) != null)
            return;
        var finger = fingers.Find(static free => free.IsFree);
        if (finger == null)
            fingers.Add(finger = new(fingers.Count));
        finger.Begin(id, new(x, y));
    }

    public void Move(long id, float x, float y) => Find(id)?.MoveTo(new(x, y));

    public void End(long id) => Find(id)?.Lift(TouchPhase.Ended);

    internal void Sample()
    {
        touches.Clear();
        foreach (var finger in fingers)
        {
            if (finger.Sample() is { } touch)
                touches.Add(touch);
        }
    }

    internal void LetGo()
    {
        foreach (var finger in fingers)
            finger.Lift(TouchPhase.Cancelled);
    }

    Finger? Find(long id) => fingers.Find(finger => finger.IsHeldBy(id));

    /// <summary>Begins in one frame and lifts in a later one, however quick it was.</summary>
    sealed class Finger(int number)
    {
        const float TapsFollow = .3f;

        readonly Latch held = new();
        long id;
        Vector2 aim;
        Vector2 position;
        TouchPhase lifts;
        bool isLifting;
        int taps;
        float still;

        public bool IsFree { get; private set; } = true;

        public bool IsHeldBy(long host) => !IsFree && !isLifting && id == host;

        public void Begin(long host, Vector2 at)
        {
            (id, aim, position) = (host, at, at);
            (IsFree, isLifting) = (false, false);
            held.Press();
        }

        public void MoveTo(Vector2 at) => aim = at;

        public void Lift(TouchPhase how)
        {
            if (IsFree || isLifting)
                return;
            (isLifting, lifts) = (true, how);
            held.Release();
        }

        public Touch? Sample()
        {
            still += World.FrameSeconds;
            if (IsFree)
                return null;
            held.Sample();
            if (held.WentDown)
                taps = still < TapsFollow ? taps + 1 : 1;
            var phase =
                held.WentDown ? TouchPhase.Began
                : held.WentUp ? lifts
                : aim != position ? TouchPhase.Moved
                : TouchPhase.Stationary;
            var touch = new Touch(number, taps, aim, aim - position, still, phase);
            position = aim;
            if (phase != TouchPhase.Stationary)
                still = 0;
            IsFree = held.WentUp;
            return touch;
        }
    }
}
