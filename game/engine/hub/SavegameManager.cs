namespace Lantern;

/// <summary>Keeps every record of the game, and finds it again.</summary>
public sealed partial class SavegameManager
{
    /// <summary>The room that was saved; none when nothing was.</summary>
    public string? CurrentScene { get; private set; }
    public string? PreviousScene { get; private set; }

    public void Initialize() { }

    public bool SavegameExists(string episode) => false;

    public void SaveEpisode(string episode) => GameManager.Instance.Note($"saves {episode}");

    public void LoadEpisodeSave(string episode) { }

    public void ClearEpisodeSavegame(string episode) => CurrentScene = null;

    public void SaveStats() { }

    public bool LoadStats() => false;

    public void SaveOptions() { }

    public bool LoadOptions() => false;
}
