using static Lantern.GameManager;

namespace Lantern;

// What its rows say.
public sealed partial class FrameOptions
{
    void localizeTexts()
    {
        lsEnabled = Locale.Localize("OPTS_ENABLED");
        lsDisabled = Locale.Localize("OPTS_DISABLED");
        LanguageButtonText.Text = Locale.Localize("OPTS_LANGUAGE_NAME") + " >";
        MappingButtonText.Text = Locale.Localize("OPTS_SHOW") + " >";
        foreach (
            var (label, term) in (IEnumerable<(Label?, string)>)
                [
                    (BackButtonText, "OPTS_BACK"),
                    (RestoreButtonText, "OPTS_RESTORE"),
                    (CCCaption, "OPTS_CC"),
                    (DyslexiaCaption, "OPTS_DYSLEXIA"),
                    (LanguageCaption, "OPTS_LANGUAGE"),
                    (MappingCaption, "OPTS_GAMEPAD_CONTROLS"),
                    (WindowedCaption, "OPTS_WINDOWED"),
                    (SliderSfxCaption, "OPTS_EFFECTS_VL"),
                    (SliderMusicCaption, "OPTS_MUSIC_VL"),
                    (Title, "OPTS_TITLE"),
                ]
        )
            label?.Text = Locale.Localize(term);
    }

    void copyOptionsToControls()
    {
        CCButtonText.Text = OnOrOff(Options.CCEnabled);
        DyslexiaButtonText.Text = OnOrOff(Options.DyslexicEnabled);
        WindowedButtonText.Text = OnOrOff(Instance.IsFullscreen);
        SliderEffects.SetValue(Options.SfxVolume);
        SliderMusic.SetValue(Options.MusicVolume);
    }

    string OnOrOff(bool value) => value ? lsEnabled : lsDisabled;
}
