/*
 * Fills the list of achievements and leads back to the extras of a season. Open fills the lines at
 * once if the AchievementsManager is there, or else when OnAchievementsReady comes, and only then
 * waits for the menu to open before it watches for the way back. AchievementsMenuSeason1 overrides
 * both the button and the watching.
 */
using static Lantern.AchievementsManager;

namespace Lantern;

/// <summary>The list of all achievements.</summary>
public class AchievementsMenu : Menu
{
    /// <summary>Those that belong to one season; the others span both.</summary>
    const int OfOneSeason = 32;

    public AchievementLine[] Lines { get; set; } = [];
    public SceneObject? title { get; set; }
    public SceneObject? titlePs4 { get; set; }

    public virtual void BackButton_Click() => Return(Season.Two);

    public void BackButtonSeason1_Click() => Return(Season.One);

    /// <summary>
    /// Goes by the name of the active scene, while the two buttons each name their season.
    /// </summary>
    public void ReturnToSeasonMainMenu() => Return(Season.Current);

    protected override void Start() => StartRoutine(Open());

    /// <summary>
    /// The event belongs to the manager and not to this menu, so it would otherwise still call a
    /// destroyed one.
    /// </summary>
    protected override void OnDestroy() => OnAchievementsReady -= loadDataIntoUI;

    protected virtual void WatchForBack()
    {
        Log.Information("StartCheckEscapeButtons called in AchievementsMenu:Start.");
        EscapeWatcher.Install(ReturnToSeasonMainMenu);
    }

    static void Return(Season season)
    {
        if (IsFree)
            Go(season.Extras);
    }

    /// <summary>Tells the service once more of all that were granted: it may not have heard.</summary>
    void loadDataIntoUI()
    {
        // Runs once for each subscription; if it was called directly, there is nothing to remove
        // and this does no harm.
        OnAchievementsReady -= loadDataIntoUI;
        for (var i = 0; i < Lines.Length; i++)
        {
            var isSecret = i >= OfOneSeason;
            if (isSecret && !Season.AreBoth)
                Lines[i].Object.Active = false;
            else
                Fill(i, isSecret);
        }
    }

    void Fill(int i, bool isSecret)
    {
        var unlocked = Instance!.IsGranted((AchievementIds)i);
        if (unlocked)
            Instance.StoreAchievement(i);
        Lines[i].SetAchievement(i + 1, true, isSecret, unlocked);
    }

    IEnumerator<Wait?> Open()
    {
        checkTitle();
        StartRoutine(checkBackButtons());
        if (Instance != null)
            loadDataIntoUI();
        else
            OnAchievementsReady = loadDataIntoUI;
        yield return UntilOpen();
        WatchForBack();
    }

    void checkTitle()
    {
        title?.Active = true;
        titlePs4?.Active = false;
    }
}
