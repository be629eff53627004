namespace Lantern;

/// <summary>Of both credits rooms: there is only a way back.</summary>
public sealed class CreditsMenu : Menu
{
    public void Back_Click() => Return(Season.Two);

    public void BackSeason1_Click() => Return(Season.One);

    public void ReturnToSeasonMainMenu() => Return(Season.Current);

    protected override void Start() => StartRoutine(Open());

    IEnumerator<Wait?> Open()
    {
        StartRoutine(checkBackButtons());
        yield return UntilOpen();
        Log.Information("StartCheckEscapeButtons called in CreditsMenu:Start.");
        EscapeWatcher.Install(ReturnToSeasonMainMenu);
    }

    static void Return(Season season)
    {
        if (IsFree)
            Go(season.Extras);
    }
}
