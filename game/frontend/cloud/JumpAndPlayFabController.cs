/*
 * Leads the web build from login to the game. When the plugin says who plays, LogIn passes the id
 * to the PlayFabManager, which calls StartToWait on success; after secondsToWait the next scene is
 * loaded.
 */
namespace Lantern;

/// <summary>The first scene of the web build: the player is logged in before the game begins.</summary>
public sealed class JumpAndPlayFabController : Behaviour
{
    string userId = "";
    bool nextSceneLock;

    public JumpPlugin jumpPlugin { get; set; } = null!;
    public PlayFabManager playFabManager { get; set; } = null!;
    public float secondsToWait { get; set; }

    public void StartToWait() => StartRoutine(WaitAndLeave());

    /// <summary>Once.</summary>
    public void LoadNextScene()
    {
        if (nextSceneLock)
            return;
        // Set before loading, so a second wait, or a call from elsewhere, cannot load the scene
        // again.
        nextSceneLock = true;
        World.Current.LoadScene("transitory");
    }

    protected override void Start() => jumpPlugin.Initialized += LogIn;

    protected override void OnDisable() => jumpPlugin.Enabled = false;

    void LogIn()
    {
        userId = jumpPlugin.UserId;
        playFabManager.LoginToPlayFab(userId);
    }

    IEnumerator<Wait?> WaitAndLeave()
    {
        yield return Wait.Seconds(secondsToWait);
        LoadNextScene();
    }
}
