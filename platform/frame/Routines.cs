namespace Lantern.Platform;

/// <summary>All routines under way, in the order in which they were started.</summary>
public sealed class Routines
{
    readonly List<Routine> running = [];

    internal Routine Start(Behaviour owner, IEnumerator<Wait?> steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsDestroyed || !owner.Object.IsActive)
        {
            Log.Error($"{owner} can't start a routine: it is not active");
            routine.Stop();
            return routine;
        }
        running.Add(routine);
        routine.Resume();
        return routine;
    }

    /// <summary>They end there, without completion.</summary>
    internal void StopAll(Behaviour owner)
    {
        for (var i = 0; i < running.Count; i++)
        {
            if (running[i].Owner == owner)
                running[i].Stop();
        }
    }

    internal void Resume() => Pass(static routine => routine.IsDue());

    internal void ResumeAtFrameEnd() => Pass(static routine => routine.Waiting == Wait.FrameEnd);

    /// <summary>Those that are started meanwhile have run up to their first wait already.</summary>
    void Pass(Func<Routine, bool> isDue)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            if (!running[i].IsDone && isDue(running[i]))
                running[i].Resume();
        }
        running.RemoveAll(static routine => routine.IsDone);
    }
}
