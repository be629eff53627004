namespace Lantern;

/// <summary>Knows the numbers that the achievements have on one console. Its service is not called yet.</summary>
public sealed class MicrosoftAchievementsHelper(AchievementsManager achievementsManager) : IAchievementsHelper
{
    /// <summary>In the order of their numbers, which begin with 1.</summary>
    static readonly int[] order =
    [
        .. (int[])[21, 31, 22, 23, 24, 25, 27, 28, 26, 32, 30, 29, 17, 19, 20, 18, 33],
        .. Enumerable.Range(1, 16),
        .. Enumerable.Range(34, 4),
    ];

    readonly Dictionary<string, bool> xboxLiveAchsGranted = [];
    readonly Dictionary<string, bool> xboxLiveAchsLoaded = [];

    public static IReadOnlyDictionary<string, string> localIDToXboxLiveID { get; } =
        order.Select((achievement, i) => (Id: $"ACH_{achievement:00}", Number: $"{i + 1}")).ToDictionary(entry => entry.Id, entry => entry.Number);

    public AchievementsManager achievementsManager { get; } = achievementsManager;

    public bool IsOnline => false;

    public void OpenConnection() { }

    public void Update() { }

    public void ClearAchievements() { }

    public void StoreAchievement(string id) { }

    public bool IsAchievementGranted(string id) =>
        localIDToXboxLiveID.TryGetValue(id, out var number) && xboxLiveAchsGranted.GetValueOrDefault(number) && xboxLiveAchsLoaded.GetValueOrDefault(number);

    public void CloseConnection() { }
}
