namespace Lantern.Graphs;

/// <summary>Turns one display on by a digit. The name of the display tells which digit is right for it.</summary>
public sealed class ep4_safebox_button_react : SafeboxGraph
{
    public string buttonFlag = "";
    public required SceneObject GFX;

    public ep4_safebox_button_react() => OnReact(async () => WithDigit(buttonFlag, digit => TurnTo(digit % 9 + 1)));

    void TurnTo(int digit)
    {
        Show(GFX, digit);
        FlagNumberSet(buttonFlag, digit);
        FlagNumberSet("CURRENT_BUTTON_POSITION", digit);
        GraphDebug.Log(GFX.Name);
        ReactDone();
        if (GFX.Name == "gfx_button1")
            Report(1, "BUTTON1_SET", digit == 6);
        else if (GFX.Name == "gfx_button2")
            Report(2, "BUTTON2_SET", digit == 2);
        else if (GFX.Name == "gfx_button3")
            Report(3, "BUTTON3_SET", digit == 8);
    }

    void Report(int button, [Names(Named.Flag)] string flag, bool isRight)
    {
        FlagBoolSet(flag, isRight);
        GraphDebug.Log($"\"Button {button} {(isRight ? "true" : "false")}\"");
        if (isRight)
            SendCustomEvent("IS_SAFEBOX_PUZZLE_RESOLVED", toAll: true);
    }
}
