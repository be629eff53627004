using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lantern.Desktop;

/// <summary>
/// Mouse, touch and key events from an SDL event watch. MonoGame only polls their state, and would lose a quick press between two frames.
/// </summary>
static unsafe class SdlEvents
{
    public enum Kind : uint
    {
        Window = 0x200,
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

        [FieldOffset(12)]
        readonly byte happening;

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

        /// <summary>It has been shown, uncovered, sized or restored, and its picture may be gone.</summary>
        public bool AsksForPicture => Kind == Kind.Window && happening is 1 or 3 or 6 or 9;

        /// <summary>It lies elsewhere now, or the pointer has come in: what the pointer lies on has changed, though it has not moved.</summary>
        public bool MovesWindow => Kind == Kind.Window && happening is 4 or 6 or 10;

        /// <summary>Told of a finger as if it were a mouse.</summary>
        public bool IsCopy => Kind is Kind.MouseMove or Kind.ButtonDown or Kind.ButtonUp && mouse == uint.MaxValue;
    }

    public static event Action<Message>? Received;

    public static void Listen() => Sdl.SDL_AddEventWatch(&Hear, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(nint data, Message* message)
    {
        if (!message->IsCopy)
            Received?.Invoke(*message);
        return 1;
    }
}
