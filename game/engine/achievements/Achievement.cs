/*
 * Holds one achievement's granted state and moves it between memory, the saved record and the
 * online service. Grant sets the state and reports it; the record is written by
 * AchievementsManager, which then collects the granted ids through SaveToStorageData.
 */
namespace Lantern;

/// <summary>Granted once, by the story.</summary>
public class Achievement(string id)
{
    public string id { get; } = id;
    public bool Granted { get; private set; }

    public void Grant()
    {
        Log.Information($"Grant called for achievement with id: {id}");
        // Set before the report, because SyncWithCloud sends nothing while this is false.
        Granted = true;
        SyncWithCloud();
    }

    /// <param name="record">The ids of all that were granted.</param>
    public void LoadFromStorageData(IReadOnlySet<string> record)
    {
        // Overwrites both ways: an id missing from the record takes a granted achievement back.
        Granted = record.Contains(id);
        Log.Information($"LoadFromStorageData:: ach with id '{id}' has returned a value of '{Granted}'.");
    }

    public void SaveToStorageData(ICollection<string> record)
    {
        if (Granted)
            record.Add(id);
    }

    public void DebugClear() => Granted = false;

    public void LoadFromCloud()
    {
        Granted = AchievementsManager.Instance!.IsAchievementGranted(id);
        Log.Information($"LoadFromCloud:: ach with id '{id}' has returned a value of '{Granted}'.");
    }

    public void SyncWithCloud()
    {
        if (Granted)
            AchievementsManager.Instance!.StoreAchievement(id);
    }
}
