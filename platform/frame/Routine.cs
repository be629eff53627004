namespace Lantern.Platform;

/// <summary>Steps under way that wait for one another. Another routine can wait for it.</summary>
public sealed class Routine : Wait
{
    readonly IEnumerator<Wait?> steps;
    Action? whenOver;
    bool running;

    /// <summary>The frame in which it came to its wait.</summary>
    int since;

    internal Routine(Behaviour owner, IEnumerator<Wait?> steps) => (Owner, this.steps) = (owner, steps);

    internal Behaviour Owner { get; }
    internal Wait? Waiting { get; private set; }

    /// <summary>At its end, or stopped; a stopped routine ends nobody's wait.</summary>
    public bool IsDone { get; private set; }
    public bool IsStopped { get; private set; }

    protected internal override bool IsOver => IsDone && !IsStopped;

    public void Stop()
    {
        if (IsDone)
            return;
        IsDone = IsStopped = true;
        if (!running)
            steps.Dispose();
    }

    /// <summary>The next frame is never this one, wherever in it the wait began. One whose wait fails ends there.</summary>
    internal bool IsDue()
    {
        if (Waiting is Routine || Waiting == FrameEnd)
            return false;
        try
        {
            return Waiting?.IsOver ?? since != World.Current.FrameCount;
        }
        catch (Exception exception)
        {
            Log.Exception(Owner, exception);
            Stop();
            return false;
        }
    }

    internal void Resume()
    {
        Waiting = null;
        running = true;
        try
        {
            if (!IsDone && !steps.MoveNext())
                Finish();
            else if (!IsDone)
                Await(steps.Current);
        }
        catch (Exception exception)
        {
            Log.Exception(Owner, exception);
            Stop();
        }
        finally
        {
            running = false;
        }
    }

    void Await(Wait? wait)
    {
        (Waiting, since) = (wait, World.Current.FrameCount);
        if (wait is not Routine inner)
            return;
        if (inner.IsOver)
            Resume();
        else
            inner.whenOver += Resume;
    }

    void Finish()
    {
        IsDone = true;
        whenOver?.Invoke();
    }
}
