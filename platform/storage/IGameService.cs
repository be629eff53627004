namespace Lantern.Platform;

/// <summary>A service that knows the player and his achievements. Its answers come later, within a frame.</summary>
public interface IGameService
{
    /// <param name="answer">Whether he is known, and else why not.</param>
    void Authenticate(Action<bool, string> answer);

    /// <param name="answer">The service's own ids, and which of them he has.</param>
    void LoadAchievements(Action<IReadOnlyList<(string Id, bool Completed)>> answer);

    /// <param name="progress">100 is all of it.</param>
    void ReportProgress(string id, double progress, Action<bool> answer);
}

/// <summary>A desktop has none.</summary>
sealed class NoGameService : IGameService
{
    public void Authenticate(Action<bool, string> answer) => answer(false, "There is no game service here");

    public void LoadAchievements(Action<IReadOnlyList<(string Id, bool Completed)>> answer) => answer([]);

    public void ReportProgress(string id, double progress, Action<bool> answer) => answer(false);
}
