namespace Lantern;

public sealed partial class Controller
{
    bool gamepadConnected;

    /// <summary>There was one in the frame before.</summary>
    bool hadGamepad;

    /// <summary>It has gone, and the game goes on without a hand.</summary>
    bool missesGamepad;

    static bool HasGamepad => !IsOnWeb && Devices.Pad.Joysticks.Count > 0;

    /// <summary>For whoever builds the game, or shows it.</summary>
    static void ObeyKeys()
    {
        var keys = Devices.Keys;
        if (GameManager.DEBUG_KEYS_ENABLED)
        {
            if (keys.WentDown(Key.F1))
                Game.GameUI.DebugToggleShowVariables();
            if (keys.WentDown(Key.F3))
                Game.GameUI.DebugToggleShowLogicStates();
            if (keys.WentDown(Key.F4))
                Game.DebugChangeRes();
        }
        if (!GameManager.OPTIONS_KEYS_ENABLED)
            return;
        if (keys.WentDown(Key.Keypad1) || keys.WentDown(Key.Digit2))
            Game.GameUI.ToggleCCEnabled();
        if (keys.WentDown(Key.Keypad2) || keys.WentDown(Key.Digit1))
            Game.GameUI.ToggleDyslexiaFont();
    }

    /// <summary>Whose last game controller is pulled out, or falls asleep, finds the game paused: at once, or when it next can be.</summary>
    void MissGamepad()
    {
        missesGamepad = !HasGamepad && !Game.Logic.IsPaused && currentInputMode == InputMode.Gamepad && (missesGamepad || hadGamepad);
        hadGamepad = HasGamepad;
        if (missesGamepad && Game.CanPause)
            DoTogglePause();
    }

    /// <summary>The options tell at once when a game controller comes or goes.</summary>
    void FollowPlugs()
    {
        if (OptionsCanvasGroup.Interactable && HasGamepad != gamepadConnected)
            ShowMapping();
    }

    void ShowMapping()
    {
        gamepadConnected = HasGamepad;
        gamepadInput.UpdateFrameMapping(gamepadConnected);
    }
}
