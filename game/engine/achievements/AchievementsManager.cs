namespace Lantern;

/// <summary>All achievements: which there are, which the player has, and where that is kept and reported.</summary>
public sealed partial class AchievementsManager : Behaviour
{
    const string Key = "ACHIEVEMENTS";

    static AchievementsManager? instance;

    SortedDictionary<AchievementIds, Achievement> achievements = [];
    IAchievementsHelper helper = new LocalAchievementsHelper();

    /// <summary>The ids of those granted, as last read or written; none before.</summary>
    HashSet<string>? storageJS;

    /// <summary>None before the interface has been loaded.</summary>
    public static AchievementsManager? Instance => instance.OrNull();

    /// <summary>Whoever has come too early is told once.</summary>
    public static GameManager.GameManagerEvent? OnAchievementsReady { get; set; }

    public bool IsOnline => helper.IsOnline;

    /// <summary>Nothing happens when it is granted already.</summary>
    public void Grant(AchievementIds achievement)
    {
        if (!achievements.TryGetValue(achievement, out var found) || found.Granted)
            return;
        found.Grant();
        saveToLocalStorage();
    }

    /// <summary>Grants it when it has been earned.</summary>
    public void Check(AchievementIds achievement)
    {
        if (achievements.GetValueOrDefault(achievement) is not CheckableAchievement found)
            Log.Error("Achievement not found, or it's not Checkable");
        else if (!found.Granted && found.Check())
            saveToLocalStorage();
    }

    public bool IsGranted(AchievementIds achievement) => achievements.GetValueOrDefault(achievement) is { Granted: true };

    public bool IsAchievementGranted(string id) => helper.IsAchievementGranted(id);

    /// <summary>Only tells the service.</summary>
    public void StoreAchievement(int id)
    {
        if (achievements.TryGetValue((AchievementIds)id, out var found))
            StoreAchievement(found.id);
    }

    /// <inheritdoc cref="StoreAchievement(int)"/>
    public void StoreAchievement(string id) => helper.StoreAchievement(id);

    public void SynchAchievements()
    {
        loadAll();
        saveToLocalStorage();
    }

    /// <summary>As if nothing had ever been granted.</summary>
    public void DebugReset()
    {
        storageJS = null;
        createAchievements();
        saveToLocalStorage();
        helper.ClearAchievements();
    }

    protected override void Start()
    {
        createAchievements();
        createHelper();
        instance = this;
        // before the service can answer: its answer rewrites the record
        loadFromLocalStorage();
        helper.OpenConnection();
        loadAll();
        var waiting = OnAchievementsReady;
        OnAchievementsReady = null;
        waiting?.Invoke();
    }

    protected override void Update() => helper.Update();

    protected override void OnDestroy() => helper.CloseConnection();

    void createHelper() => helper = new AndroidAchievementsHelper(this);

    bool loadFromLocalStorage() => GameManager.SAVEGAME_ENABLED && SavegameManager.Load(Key, Read);

    Action Read(string text)
    {
        var granted = SaveJson.Read(text, record => record.EnumerateObject().Select(member => member.Name).ToHashSet());
        return () => storageJS = granted;
    }

    /// <summary>Those of the seasons that the build holds.</summary>
    public void loadAll()
    {
        foreach (var (id, achievement) in achievements)
        {
            if (!IsOfThisBuild(id))
                continue;
            if (storageJS != null)
                achievement.LoadFromStorageData(storageJS);
            if (IsOnline && !achievement.Granted)
                achievement.LoadFromCloud();
        }
    }

    public void saveToLocalStorage()
    {
        if (!GameManager.SAVEGAME_ENABLED)
            return;
        var granted = new List<string>();
        foreach (var achievement in achievements.Values)
            achievement.SaveToStorageData(granted);
        // another build may know more of them
        granted.AddRange(storageJS?.Except(granted).Order(StringComparer.Ordinal).ToArray() ?? []);
        storageJS = [.. granted];
        SavegameManager.KeepHere(Key, SaveJson.Write(writer => granted.ForEach(id => writer.WriteBoolean(id, true))));
    }

    static bool IsOfThisBuild(AchievementIds id) =>
        Season.AreBoth || (id < AchievementIds.ACHIEVEMENT_17 ? Season.Two : Season.One).IsBuilt && id < AchievementIds.ACHIEVEMENT_33;
}
