namespace Lantern;

/// <summary>What the player has chosen for himself. Setting saves nothing: the options frame does when it closes.</summary>
public sealed class OptionsManager
{
    public bool CCEnabled { get; set; }
    public bool DyslexicEnabled { get; set; }
    public float SfxVolume { get; set; }
    public float MusicVolume { get; set; }

    /// <summary>None until a language was applied.</summary>
    public string? Language { get; set; }

    public void Initialize()
    {
        RestoreDefaults();
        if (!GameManager.Instance.Savegame.LoadOptions())
            GameManager.Instance.Savegame.SaveOptions();
    }

    /// <summary>The language stays.</summary>
    public void RestoreDefaults()
    {
        SfxVolume = 1;
        MusicVolume = .75f;
        CCEnabled = false;
        DyslexicEnabled = false;
    }
}
