using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lantern.Desktop;

/// <summary>
/// What the system tells the window of mouse, fingers and keys, one after another. The window library itself only says how things stand when it
/// is asked; a quick press between two frames would be lost.
/// </summary>
static unsafe partial class Wire
{
    public enum Kind : uint
    {
        KeyDown = 0x300,
        KeyUp,
        MouseMove = 0x400,
        ButtonDown,
        ButtonUp,
        Wheel,
        FingerDown = 0x700,
        FingerUp,
        FingerMove,
    }

    /// <summary>Which fields it has depends on its kind.</summary>
    [StructLayout(LayoutKind.Explicit)]
    public readonly struct Message
    {
        [FieldOffset(0)]
        public readonly Kind Kind;

        [FieldOffset(12)]
        readonly uint mouse;

        [FieldOffset(16)]
        public readonly byte Button;

        /// <summary>By its place on the keyboard, whatever is printed on it.</summary>
        [FieldOffset(16)]
        public readonly int Key;

        [FieldOffset(16)]
        public readonly long Finger;

        [FieldOffset(20)]
        public readonly int X;

        [FieldOffset(24)]
        public readonly int Y;

        [FieldOffset(20)]
        public readonly int Notches;

        /// <summary>A part of the window's width.</summary>
        [FieldOffset(24)]
        public readonly float FingerX;

        [FieldOffset(28)]
        public readonly float FingerY;

        /// <summary>Told of a finger as if it were a mouse.</summary>
        public bool IsCopy => Kind is Kind.MouseMove or Kind.ButtonDown or Kind.ButtonUp && mouse == uint.MaxValue;
    }

    const string Library = "SDL2";

    static Wire() => NativeLibrary.SetDllImportResolver(typeof(Wire).Assembly, static (_, assembly, path) => NativeLibrary.Load(FileName, assembly, path));

    public static event Action<Message>? Told;

    static string FileName =>
        OperatingSystem.IsWindows() ? "SDL2.dll"
        : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib"
        : "libSDL2-2.0.so.0";

    public static void Listen() => SDL_AddEventWatch(&Hear, 0);

    [LibraryImport(Library)]
    private static partial void SDL_AddEventWatch(delegate* unmanaged[Cdecl]<nint, Message*, int> filter, nint data);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(nint data, Message* message)
    {
        if (!message->IsCopy)
            Told?.Invoke(*message);
        return 1;
    }
}
