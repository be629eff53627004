namespace Lantern.Platform;

/// <summary>Where an animator is on one of its layers.</summary>
sealed class LayerPlayback(Animator animator, AnimatorLayer layer)
{
    /// <summary>In parts of the clip; an hour of frames must not add up to an error.</summary>
    double time;
    AnimatorState? current;
    (AnimatorState State, float Start)? next;
    bool entered;

    /// <summary>The frame in which an animation's event asked for the next state; it waits for the step after, on any animator.</summary>
    int askedIn = -1;

    public AnimatorLayer Layer => layer;
    public AnimatorState? Current => current ??= layer.States.FirstOrDefault();
    public float NormalizedTime => (float)time;

    /// <summary>As it was chosen in the last step; before the first, that of the first state.</summary>
    public AnimationClip? Clip
    {
        get => field ?? Current?.Clip(animator);
        private set;
    }

    /// <summary>For a state that it has not entered yet.</summary>
    public bool IsAsked => next != null;

    public bool IsAskedFor(int hash) => next?.State.Hash == hash;

    /// <summary>By a transition, in the next step.</summary>
    public bool IsLeaving { get; private set; }

    public void Ask(AnimatorState state, float start)
    {
        next = (state, start);
        askedIn = World.Current.UpdateLists.IsAnimating ? World.Current.FrameCount : -1;
        IsLeaving = false;
        // played anew, it reads as begun, or whoever waits for its end would be told at once
        if (state == current)
            time = start;
    }

    /// <summary>The first picture of the state that is asked for, before it is entered.</summary>
    public void ShowNext()
    {
        if (next is not { } asked)
            return;
        var clip = asked.State.Clip(animator);
        foreach (var track in clip.Tracks)
            track.Play(animator.Object, asked.Start * clip.Seconds);
    }

    public void Step()
    {
        if (Current == null || askedIn == World.Current.FrameCount)
            return;
        var before = Enter() ? -1 : time;
        var clip = Clip = Current.Clip(animator);
        var length = Math.Max(clip.Seconds, 1e-3);
        if (before >= 0)
            time += World.Current.Step * animator.Speed / length;
        var now = clip.Loops ? time - Math.Floor(time) : Math.Clamp(time, 0, 1);
        foreach (var track in clip.Tracks)
            track.Play(animator.Object, (float)(now * length));
        // what has just been entered is seen for a frame before anything leads on
        if (before >= 0 && next == null)
            Leave();
        foreach (var happening in clip.Events)
        {
            if (IsDue(happening.At / length, before, clip.Loops))
                animator.Object.Send(happening.Operation, happening.Argument);
        }
    }

    bool Enter()
    {
        if (next is { } asked)
            (current, time) = asked;
        else if (entered)
            return false;
        next = null;
        IsLeaving = false;
        entered = true;
        return true;
    }

    void Leave()
    {
        foreach (var transition in layer.Transitions)
        {
            if (!transition.LeadsOn(animator, current!.Name, time) || layer.Find(transition.To) is not { } state)
                continue;
            if (transition.Trigger != "")
                animator.ResetTrigger(transition.Trigger);
            next = (state, 0);
            IsLeaving = true;
            return;
        }
    }

    /// <summary>Whether the clip has come there in this step.</summary>
    bool IsDue(double at, double before, bool loops)
    {
        if (before < 0)
            return at == time;
        return loops ? Math.Floor(time - at) > Math.Floor(before - at) : at > before && at <= time;
    }
}
