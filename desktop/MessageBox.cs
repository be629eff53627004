namespace Lantern.Desktop;

/// <summary>The system's own box with a text and a button, for whoever has no terminal and no window of the game.</summary>
public static class MessageBox
{
    const uint Warning = 0x20;

    /// <summary>Returns when it has been closed, or at once where none can be shown.</summary>
    public static void Show(string text) => _ = Sdl.SDL_ShowSimpleMessageBox(Warning, LanternWindow.Name, text, 0);
}
