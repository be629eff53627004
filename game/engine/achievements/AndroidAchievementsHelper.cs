/*
 * Keeps the game's achievements in step with those of the game service. OpenConnection asks for a
 * login, Greet takes the answer and requests the service's list, and Merge stores that list before
 * the manager loads and saves anew. Callers use the game's ids, while achsCompleted is keyed by
 * the service's; localIDToGooglePlayID leads from the first to the second.
 */
namespace Lantern;

/// <summary>Reports to the machine's game service, and asks it what the player has earned elsewhere.</summary>
public sealed class AndroidAchievementsHelper(AchievementsManager achievementsManager) : IAchievementsHelper
{
    /// <summary>The text of the build that says under which ids the service knows the achievements: a line "ACH_01=…" for each.</summary>
    const string Ids = "achievements";

    /// <summary>
    /// Only lines with exactly one "=" count, so blank lines drop out and a missing text gives an
    /// empty table. A game id listed twice makes ToDictionary throw.
    /// </summary>
    readonly Dictionary<string, string> localIDToGooglePlayID = World
        .Current.Resources.GetValueOrDefault(Ids, "")
        .Split('\n')
        .Select(line => line.Trim().Split('='))
        .Where(entry => entry.Length == 2)
        .ToDictionary(entry => entry[0], entry => entry[1]);
    readonly Dictionary<string, bool> achsCompleted = [];

    public bool IsOnline { get; private set; }

    static IGameService Service => World.Current.Machine.GameService;

    public void OpenConnection() => GooglePlayServicesInit();

    public void Update() { }

    public void ClearAchievements() { }

    /// <summary>Not every achievement has an id there.</summary>
    public void StoreAchievement(string id)
    {
        if (!localIDToGooglePlayID.TryGetValue(id, out var known))
        {
            Log.Information($"Achievement Op: StoreAchievement called with id: {id}, key not found in localIDToGooglePlayID!");
            return;
        }
        Log.Information($"Achievement Op: StoreAchievement called with id: {id}, localIDToGooglePlayID[id]: {known}");
        Service.ReportProgress(known, 100, success =>
        {
            Log.Information($"Achievement Op: ReportProgress with id '{known}' has returned a value of '{success}'.");
            // Noted only once the service confirms; after a failed report IsAchievementGranted
            // answers as before.
            if (success)
                achsCompleted[known] = true;
        });
    }

    public bool IsAchievementGranted(string id)
    {
        if (!IsOnline)
            Log.Information("IsAchievementGranted:: achsCompleted not loaded yet.");
        var granted = IsOnline && localIDToGooglePlayID.TryGetValue(id, out var known) && achsCompleted.GetValueOrDefault(known);
        Log.Information($"IsAchievementGranted:: ach with id: {id} has an online value of: {granted}");
        return granted;
    }

    public void CloseConnection() { }

    void GooglePlayServicesInit() => Service.Authenticate(Greet);

    void Greet(bool success, string message)
    {
        if (!success)
        {
            IsOnline = false;
            Log.Information($"Google Play Services: Connection error. Error message: {message}");
            return;
        }
        // A login alone doesn't make this online: IsOnline waits for Merge, since until then
        // achsCompleted lacks the service's list.
        Service.LoadAchievements(Merge);
        Log.Information("Google Play Services: Login successful.");
    }

    void Merge(IReadOnlyList<(string Id, bool Completed)> achievements)
    {
        // Has to precede loadAll, which asks the service only while IsOnline is true.
        IsOnline = true;
        foreach (var (id, completed) in achievements)
        {
            achsCompleted[id] = completed;
            Log.Information($"Google Play Services: {id}: {completed}");
        }
        achievementsManager.loadAll();
        // Comes after loadAll, so that what was earned elsewhere enters the local record, too.
        achievementsManager.saveToLocalStorage();
        Log.Information("Google Play Services: Achievements synch.");
    }
}
