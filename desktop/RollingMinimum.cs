namespace Lantern.Desktop;

/// <summary>The minimum of a value over the last 20 to 40 frames.</summary>
sealed class RollingMinimum
{
    const int Period = 20;

    int before;
    int now = int.MaxValue;
    int left = Period;

    public int Least(int next)
    {
        now = Math.Min(now, next);
        if (--left == 0)
            (before, now, left) = (now, next, Period);
        return Math.Min(before, now);
    }
}
