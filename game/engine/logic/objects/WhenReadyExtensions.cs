namespace Lantern;

static class WhenReadyExtensions
{
    /// <summary>At once, except in the first room of a run: its things start while the managers are still being made.</summary>
    public static void WhenReady(this Behaviour behaviour, Action begin)
    {
        if (GameManager.Instance.Ready)
            begin();
        else
            behaviour.StartRoutine(Await(begin));
    }

    static IEnumerator<Wait?> Await(Action begin)
    {
        yield return Wait.For(() => GameManager.Instance.Ready);
        begin();
    }
}
