/*
 * Binds the native SDL2 library for the window, pointer, icon, event and message box calls used
 * here. The static constructor installs a resolver before the first member is used, so each import
 * finds the platform's own library file. The private imports are wrapped by methods that turn raw
 * results into a nullable, a flag or a pair.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lantern.Desktop;

/// <summary>SDL calls that MonoGame does not expose.</summary>
static unsafe partial class Sdl
{
    const string Library = "SDL2";

    /// <summary>
    /// Returning 0 for another name leaves that library to the runtime's usual search.
    /// </summary>
    static Sdl() =>
        NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, static (name, assembly, path) =>
            name == Library ? NativeLibrary.Load(FileName, assembly, path) : 0
        );

    static string FileName =>
        OperatingSystem.IsWindows() ? "SDL2.dll"
        : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib"
        : "libSDL2-2.0.so.0";

    /// <summary>None where the screen does not say, or says nonsense.</summary>
    public static float? Dpi(nint window) => SDL_GetDisplayDPI(SDL_GetWindowDisplayIndex(window), out var dpi, 0, 0) == 0 && dpi is > 50 and < 700 ? dpi : null;

    /// <summary>Without a display, SDL falls back to a driver that shows nothing.</summary>
    public static bool HasDisplay =>
        Marshal.PtrToStringUTF8(SDL_GetCurrentVideoDriver()) is { } driver
        && driver != "dummy"
        && (driver != "offscreen" || Environment.GetEnvironmentVariable("SDL_VIDEODRIVER") == driver);

    /// <summary>Pixels from the window's upper left. SDL itself tells of the pointer only when that moves.</summary>
    public static (int X, int Y) PointerIn(nint window)
    {
        SDL_GetGlobalMouseState(out var x, out var y);
        SDL_GetWindowPosition(window, out var left, out var top);
        // Both are desktop coordinates: a pointer at (500, 300) and a window at (420, 260) give
        // (80, 40). Left of or above the window the result is negative.
        return (x - left, y - top);
    }

    public static void SetIcon(nint window, SKImage icon)
    {
        using var pixels = new SKBitmap(icon.Width, icon.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        icon.ReadPixels(pixels.Info, pixels.GetPixels());
        // The surface borrows the bitmap's memory, so the bitmap must outlive it. The masks fit
        // bytes in the order R, G, B, A, read as a little-endian number: red is the lowest byte,
        // 0xFF.
        var surface = SDL_CreateRGBSurfaceFrom(pixels.GetPixels(), icon.Width, icon.Height, 32, pixels.RowBytes, 0xFF, 0xFF00, 0xFF0000, 0xFF000000);
        SDL_SetWindowIcon(window, surface);
        // Frees only the surface; the pixels go with the bitmap when the method ends.
        SDL_FreeSurface(surface);
    }

    [LibraryImport(Library)]
    public static partial void SDL_AddEventWatch(delegate* unmanaged[Cdecl]<nint, SdlEvents.Message*, int> filter, nint data);

    [LibraryImport(Library)]
    public static partial void SDL_SetWindowMinimumSize(nint window, int width, int height);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    public static partial int SDL_ShowSimpleMessageBox(uint kind, string title, string text, nint window);

    /// <summary>
    /// Returned as a pointer because SDL owns the text: marshalled as a string, it would be freed
    /// here.
    /// </summary>
    [LibraryImport(Library)]
    private static partial nint SDL_GetCurrentVideoDriver();

    [LibraryImport(Library)]
    private static partial uint SDL_GetGlobalMouseState(out int x, out int y);

    [LibraryImport(Library)]
    private static partial void SDL_GetWindowPosition(nint window, out int x, out int y);

    [LibraryImport(Library)]
    private static partial int SDL_GetWindowDisplayIndex(nint window);

    /// <summary>
    /// SDL accepts null for the values that aren't wanted, so the last two are plain pointers. Zero
    /// means success.
    /// </summary>
    [LibraryImport(Library)]
    private static partial int SDL_GetDisplayDPI(int display, out float diagonal, nint across, nint down);

    [LibraryImport(Library)]
    private static partial nint SDL_CreateRGBSurfaceFrom(nint pixels, int width, int height, int bits, int rowBytes, uint r, uint g, uint b, uint a);

    [LibraryImport(Library)]
    private static partial void SDL_SetWindowIcon(nint window, nint surface);

    [LibraryImport(Library)]
    private static partial void SDL_FreeSurface(nint surface);
}
