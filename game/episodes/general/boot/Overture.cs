namespace Lantern;

/// <summary>What is heard first, as soon as it is known how loud the player likes it. The song goes on into the menus.</summary>
sealed class Overture : Behaviour
{
    protected override void Start() => this.WhenReady(Begin);

    void Begin()
    {
        if (World.Current.Find<AudioCatalog>()?.GetSfx("FX_BOOT") is not { Clips: [var match, ..] })
            return;
        Object.Add(new AudioSource { Clip = match, Volume = GameManager.Instance.Options.SfxVolume });
        Object.Add(new BootPlayVideo());
        GameManager.Instance.Audio.PlayMusicInmediate("MAIN_MENU", loop: true);
    }
}
