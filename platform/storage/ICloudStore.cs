namespace Lantern.Platform;

/// <summary>Keeps texts for a player beyond his machine. Its answers come later, within a frame.</summary>
public interface ICloudStore
{
    /// <summary>Makes an account when there is none under that id.</summary>
    void LogIn(string customId, Action<(string PlayerId, bool IsNew)> done, Action<string> failed);

    void GetData(string playerId, Action<IReadOnlyDictionary<string, string>> done, Action<string> failed);

    void Update(string key, string value, Action done, Action<string> failed);
}

/// <summary>A desktop has none.</summary>
sealed class NoCloudStore : ICloudStore
{
    const string Reason = "There is no cloud store here";

    public void LogIn(string customId, Action<(string PlayerId, bool IsNew)> done, Action<string> failed) => failed(Reason);

    public void GetData(string playerId, Action<IReadOnlyDictionary<string, string>> done, Action<string> failed) => failed(Reason);

    public void Update(string key, string value, Action done, Action<string> failed) => failed(Reason);
}
