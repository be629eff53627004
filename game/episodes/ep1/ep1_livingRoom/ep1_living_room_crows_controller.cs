namespace Lantern;

/// <summary>The crows of the living room stir, and are heard, until they are gone.</summary>
public sealed class ep1_living_room_crows_controller : StirringCrows
{
    public List<string> SfxId = [];

    bool CrowsGone;
    bool JukeboxCrowsController;

    protected override void Start() => StartRoutine(WaitForGame());

    IEnumerator<Wait?> WaitForGame()
    {
        while (!GameManager.Instance.Ready)
            yield return Wait.Frame;
        ReadFlags();
        StartRoutine(controller());
    }

    /// <summary>What the flags say when a wait begins holds until it ends.</summary>
    IEnumerator<Wait?> controller()
    {
        while (JukeboxCrowsController)
        {
            ReadFlags();
            yield return Wait.Seconds(RandomWait());
            if (!CrowsGone)
                Stir();
        }
    }

    void ReadFlags()
    {
        var flags = GameManager.Instance.Flags;
        CrowsGone = flags.GetFlagBool("CROWS_GONE");
        JukeboxCrowsController = flags.GetFlagBool("JUKEBOX_CROWS_CONTROLLER");
    }

    protected override void PlayCrow(int number)
    {
        if (crows[number].OrNull() == null)
            return;
        base.PlayCrow(number);
        if (SfxId.Count > 0)
            GameManager.Instance.Audio.PlaySfx(SfxId[World.Current.Random.Next(SfxId.Count)], null, Object.Get<AudioSource>(), false, null);
    }
}
