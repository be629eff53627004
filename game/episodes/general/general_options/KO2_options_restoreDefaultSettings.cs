/*
 * Sets both volumes to 50 and the four switches to false, then writes the matching words on the
 * value objects. Flags and words are set apart from each other, so a changed default needs both
 * lines changed. No knob is moved here, because VolumeKnob reads the volume flags in its Update.
 */
namespace Lantern.Graphs;

/// <summary>As it was at first.</summary>
public sealed class KO2_options_restoreDefaultSettings : Graph
{
    public required SceneObject INT_LANGUAGE;
    public required SceneObject INT_FULLSCREEN;
    public required SceneObject INT_CLOSEDCAPTION;
    public required SceneObject INT_DYSLEXIA;

    public KO2_options_restoreDefaultSettings() => OnReact(Restore);

    async Chain Restore()
    {
        FlagNumberSet("MUSICVOLUME_OPTION", 50);
        FlagNumberSet("EFFECTVOLUME_OPTION", 50);
        FlagBoolSet("LANGUAGE_OPTION", false);
        FlagBoolSet("FULLSCREEN_OPTION", false);
        FlagBoolSet("CLOSEDCAPTION_OPTION", false);
        FlagBoolSet("DYSLEXIA_OPTION", false);
        _ = ShowFloatingText(INT_DYSLEXIA, "OPTIONS_DISABLED", 0);
        _ = ShowFloatingText(INT_CLOSEDCAPTION, "OPTIONS_DISABLED", 0);
        _ = ShowFloatingText(INT_FULLSCREEN, "OPTIONS_DISABLED", 0);
        _ = ShowFloatingText(INT_LANGUAGE, "OPTIONS_ENGLISH", 0);
        ReactDone();
    }
}
