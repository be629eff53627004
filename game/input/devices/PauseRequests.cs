namespace Lantern;

/// <summary>After a request the next two questions are answered with no: what listens next must not take the same press for its own.</summary>
sealed class PauseRequests
{
    const int Rest = 2;

    int pauseWaitFrames;

    public bool Answer(bool asked)
    {
        if (pauseWaitFrames > 0)
        {
            pauseWaitFrames--;
            return false;
        }
        if (asked)
            pauseWaitFrames = Rest;
        return asked;
    }
}
