/*
 * Fills an options room with words while it awakes. Labels have fixed text keys, but the four
 * values get a key chosen from the episode's flags, so they show the present state before anything
 * is touched. After that KO2_options_switch and KO2_options_restoreDefaultSettings write on the
 * same value objects, so their keys must agree with the ones used here. The volumes get only a
 * label, as their knobs show the value.
 */
namespace Lantern.Graphs;

/// <summary>Writes what is set in a room of options. They are flags of the episode; the game's own options lie in a frame.</summary>
public sealed class KO2_options : Graph
{
    public required SceneObject FT_OPTIONS;
    public required SceneObject FT_LANGUAGE;
    public required SceneObject FT_FULLSCREEN;
    public required SceneObject FT_EFFECTSVOLUME;
    public required SceneObject FT_MUSICVOLUME;
    public required SceneObject FT_CLOSEDCAPTIONS;
    public required SceneObject FT_DYSLEXIA_FRIENDLYFONTS;
    public required SceneObject INT_LANGUAGE_OPTION;
    public required SceneObject INT_FULLSCREEN_OPTION;
    public required SceneObject INT_DYSLEXIA_OPTION;
    public required SceneObject INT_CLOSEDCAPTIONS_OPTION;
    public required SceneObject INT_RESTOREDEFAULTSETTINGS;
    public required SceneObject INT_BACK;

    public KO2_options() => OnRoom(WriteAll, Start, async () => RoomExitDone());

    async Chain WriteAll()
    {
        _ = ShowFloatingText(FT_OPTIONS, "OPTIONS_OPTIONS", 0);
        _ = ShowFloatingText(FT_LANGUAGE, "OPTIONS_LANGUAGE", 0);
        _ = ShowFloatingText(FT_FULLSCREEN, "OPTIONS_FULLSCREEN", 0);
        _ = ShowFloatingText(FT_EFFECTSVOLUME, "OPTIONS_EFFECTSVOLUME", 0);
        _ = ShowFloatingText(FT_MUSICVOLUME, "OPTIONS_MUSICVOLUME", 0);
        _ = ShowFloatingText(FT_CLOSEDCAPTIONS, "OPTIONS_CLOSEDCAPTIONS", 0);
        _ = ShowFloatingText(FT_DYSLEXIA_FRIENDLYFONTS, "OPTIONS_DYSLEXIA", 0);
        // True stands for Spanish and false for English, the same way round as in the language
        // switch of general_options and in the defaults.
        var isSpanish = FlagBoolCheck("LANGUAGE_OPTION");
        _ = ShowFloatingText(INT_LANGUAGE_OPTION, isSpanish ? "OPTIONS_SPANISH" : "OPTIONS_ENGLISH", 0);
        WriteSwitch(INT_FULLSCREEN_OPTION, FlagBoolCheck("FULLSCREEN_OPTION"));
        WriteSwitch(INT_DYSLEXIA_OPTION, FlagBoolCheck("DYSLEXIA_OPTION"));
        WriteSwitch(INT_CLOSEDCAPTIONS_OPTION, FlagBoolCheck("CLOSEDCAPTION_OPTION"));
        _ = ShowFloatingText(INT_RESTOREDEFAULTSETTINGS, "OPTIONS_RESTOREDEFAULTSETTINGS", 0);
        _ = ShowFloatingText(INT_BACK, "OPTIONS_GOBACK", 0);
        // The texts are started but not awaited, so the room is reported awake without waiting for
        // them.
        RoomAwakeDone();
    }

    void WriteSwitch(SceneObject value, bool isOn) => _ = ShowFloatingText(value, isOn ? "OPTIONS_ENABLED" : "OPTIONS_DISABLED", 0);

    async Chain Start()
    {
        ShowInventory(false);
        RoomStartDone();
    }
}
