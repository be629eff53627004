using System.Numerics;
using SkiaSharp;
using static Lantern.GameManager;

namespace Lantern;

// For whoever builds the game: what it remembers, and what state it is in.
public sealed partial class UIRoot
{
    const int Row = 20;

    Vector2 debugScrollPosition;
    string debugEditVariable = "";
    string debugEditVariableValue = "";

    public Texture2D? DebugBgTxt { get; set; }
    public bool DebugShowVariables { get; set; }
    public bool DebugShowLogicStates { get; set; }

    static Overlay Overlay => World.Current.Overlay;

    protected override void OnOverlay()
    {
        if (DebugShowVariables)
            ShowFlags();
        if (DebugShowLogicStates)
            Overlay.Label(SKRect.Create(300, 0, 500, Row), $"Logic: {Instance.Logic.CurrentState} - Mouse: {Instance.Input.CurrentCursorMode}");
    }

    void ShowFlags()
    {
        var window = SKRect.Create(10, 10, 420, 200);
        var flags = Instance.Flags.Flags.Values.OrderBy(flag => flag.Key).ToArray();
        Overlay.Box(window, DebugBgTxt);
        debugScrollPosition = Overlay.BeginScroll(window, debugScrollPosition, new(400, Row * flags.Length));
        for (var i = 0; i < flags.Length; i++)
            ShowFlag(flags[i], i * Row);
        Overlay.EndScroll();
    }

    void ShowFlag(FlagsManager.Flag flag, float y)
    {
        var (value, button) = (SKRect.Create(285, y, 75, Row), SKRect.Create(370, y, 50, Row));
        Overlay.Label(SKRect.Create(0, y, 280, Row), flag.Key);
        if (flag.Key != debugEditVariable)
        {
            Overlay.Label(value, $"{flag.GetValue()}");
            if (Overlay.Button(button, "Edit"))
                (debugEditVariable, debugEditVariableValue) = (flag.Key, $"{flag.GetValue()}");
            return;
        }
        debugEditVariableValue = Overlay.TextField(value, debugEditVariableValue);
        if (!Overlay.Button(button, "OK"))
            return;
        if (Instance.Flags.Exists(debugEditVariable))
            Instance.Flags.DebugSetValue(debugEditVariable, debugEditVariableValue);
        debugEditVariable = debugEditVariableValue = "";
    }
}
