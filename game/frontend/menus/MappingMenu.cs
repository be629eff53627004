namespace Lantern;

/// <summary>The two ways out of the room that explains the game controller: on to the episode, or back to its season.</summary>
public sealed class MappingMenu : Menu
{
    bool isDecided;

    public FrameMapping Frame { get; set; } = null!;

    public void Continue_Click()
    {
        if (isDecided || !IsFree)
            return;
        isDecided = true;
        WatchForPause();
        Click();
        Frame.ContinueButton_Click();
    }

    public void Back_Click()
    {
        if (isDecided || !IsFree)
            return;
        EscapeWatcher.Remove();
        Go(Season.Of(Game.Flags.GetFlagString("ep_after_mapping")).Menu);
    }

    protected override void Start() => StartRoutine(Open());

    IEnumerator<Wait?> Open()
    {
        StartRoutine(checkBackButtons());
        yield return UntilOpen();
        if (!isDecided)
            EscapeWatcher.Install(Back_Click);
    }
}
