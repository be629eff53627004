namespace Lantern.Platform;

/// <summary>What a routine waits for. None at all is the next frame.</summary>
public abstract class Wait
{
    public static Wait? Frame => null;

    /// <summary>After the frame has been drawn. Begun there, it is the end of the next frame.</summary>
    public static Wait FrameEnd { get; } = new Until(() => true);

    /// <summary>By the game's clock, which stands still while the game is paused.</summary>
    public static Wait Seconds(float seconds)
    {
        var due = World.Current.Time + seconds;
        return new Until(() => World.Current.Time >= due - 1e-4f);
    }

    public static Wait For(Func<bool> condition) => new Until(condition);

    /// <summary>Asked once a frame.</summary>
    protected internal abstract bool IsOver { get; }

    sealed class Until(Func<bool> condition) : Wait
    {
        protected internal override bool IsOver => condition();
    }
}
