namespace Lantern;

/// <summary>Tells the player, once in a run, that the disk refuses his saved game.</summary>
sealed class SaveFailureNotice : Behaviour
{
    const float Seconds = 9;

    protected override void Update()
    {
        if (!World.Current.Machine.Files.IsFailing || !GameManager.Instance.Ready)
            return;
        World.Current.Find<FrameCC>()?.Announce(GameManager.Instance.Locazalization.Localize("SAVING_FAILED"), Seconds);
        Enabled = false;
    }
}
