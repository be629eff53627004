namespace Lantern.Graphs;

/// <summary>Pauses the game, if it may be paused; with the options open it goes on when they are closed.</summary>
[Palette("_QEV/Game", "GAM0 Game Pause")]
public sealed class Act_GamePause : LatentNode
{
    public event GraphEventHandler? Resume;

    public bool Out => true;

    public void In(bool ForcePause, bool ShowOptions)
    {
        if (!ForcePause && !GameManager.Instance.CanPause)
            return;
        GameManager.Instance.Logic.Pause();
        if (ShowOptions)
            GameManager.Instance.GameUI.ShowOptions(GoOn);
    }

    void GoOn()
    {
        GameManager.Instance.Logic.Resume();
        Finish(Resume);
    }
}
