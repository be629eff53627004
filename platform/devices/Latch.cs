namespace Lantern.Platform;

/// <summary>
/// Anything that can be held down. It changes at most once a frame, and what comes between two frames waits its turn: a press and its
/// release are both seen, however quick they were.
/// </summary>
public sealed class Latch
{
    int changesToCome;

    public bool IsDown { get; private set; }
    public bool WentDown { get; private set; }
    public bool WentUp { get; private set; }

    public void Press() => Turn(true);

    public void Release() => Turn(false);

    internal void Sample()
    {
        var changes = changesToCome > 0;
        if (changes)
        {
            changesToCome--;
            IsDown = !IsDown;
        }
        WentDown = changes && IsDown;
        WentUp = changes && !IsDown;
    }

    void Turn(bool down)
    {
        var downInTheEnd = IsDown ^ (changesToCome % 2 == 1);
        if (downInTheEnd != down)
            changesToCome++;
    }
}
