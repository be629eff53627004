namespace Lantern;

// Switches for the whole game. They hang on the hub, so that a new hub begins with them as they were.
public sealed partial class GameManager
{
    public const bool DETECT_LANGUAGE = true;

    bool pause = true;
    bool savegame = true;
    bool savingIcon = true;
    bool debugKeys;
    bool optionsKeys;
    string systemLanguage = "";

    public static ref bool PAUSE_ENABLED => ref Instance.pause;

    /// <summary>Off, no record is read or written.</summary>
    public static ref bool SAVEGAME_ENABLED => ref Instance.savegame;
    public static ref bool SAVINGICON_ENABLED => ref Instance.savingIcon;
    public static ref bool DEBUG_KEYS_ENABLED => ref Instance.debugKeys;
    public static ref bool OPTIONS_KEYS_ENABLED => ref Instance.optionsKeys;

    /// <summary>The language of the machine, when the front of the house has found one that the game speaks.</summary>
    public static ref string SYSTEM_LANGUAGE => ref Instance.systemLanguage;
}
