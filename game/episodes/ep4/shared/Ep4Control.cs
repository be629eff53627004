namespace Lantern.Graphs;

/// <summary>Looks after one song or one ambience of a room. Rooms string several together by their outputs.</summary>
public abstract class Ep4Control : Graph
{
    readonly StdDelay wait = new();

    /// <summary>Raised once by every call. Most controls raise it before they act, so the first of a string has the last word.</summary>
    public event GraphEventHandler? Out;

    public abstract void In();

    /// <summary>Each starts the next, and the last one starts what follows.</summary>
    /// <returns>The first.</returns>
    public static Ep4Control InARow(IReadOnlyList<Ep4Control> controls, Action then)
    {
        foreach (var (control, next) in controls.Zip(controls.Skip(1)))
            control.Out += (_, _) => next.In();
        controls[^1].Out += (_, _) => then();
        return controls[0];
    }

    protected void PassOn() => Raise(Out);

    /// <summary>Whether the flag was set before the controls behind this one had their turn.</summary>
    protected bool WasSetThenPassOn([Names(Named.Asked)] string flag)
    {
        var wasSet = FlagBoolCheck(flag);
        PassOn();
        return wasSet;
    }

    /// <summary>The song for so long, then half a minute of silence, for as long as the room lasts.</summary>
    protected async Chain PlayWithRests([Names(Named.Song)] string song, float seconds)
    {
        while (true)
        {
            PlaySong(song, loop: false);
            await Delay(wait, seconds);
            StopSong(0);
            await Delay(wait, 30);
        }
    }
}
