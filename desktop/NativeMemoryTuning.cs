using System.Runtime.InteropServices;

namespace Lantern.Desktop;

/// <summary>Bitmaps are native memory, and glibc keeps what was freed in per-thread arenas: so they are limited and trimmed.</summary>
static class NativeMemoryTuning
{
    const int SpareAtMost = -1;
    const int OwnPagesFrom = -3;
    const int MostArenas = -8;

    const int SmallBlock = 128 << 10;
    const int LargeBlock = 2 << 20;

    static readonly unsafe delegate* unmanaged[Cdecl]<int, int, int> set = (delegate* unmanaged[Cdecl]<int, int, int>)Find("mallopt");
    static readonly unsafe delegate* unmanaged[Cdecl]<nuint, int> trim = (delegate* unmanaged[Cdecl]<nuint, int>)Find("malloc_trim");

    /// <summary>Before other threads begin.</summary>
    public static unsafe void LimitArenas()
    {
        ReuseUpTo(SmallBlock);
        if (set != null)
            set(MostArenas, 2);
    }

    /// <summary>Until the next <see cref="Trim"/>. Baking makes and frees hundreds of layers: fresh pages for each can cost as much as the drawing.</summary>
    public static void ReuseLargeBlocks() => ReuseUpTo(LargeBlock);

    public static unsafe void Trim()
    {
        ReuseUpTo(SmallBlock);
        if (trim != null)
            trim(0);
    }

    static unsafe void ReuseUpTo(int bytes)
    {
        if (set == null)
            return;
        set(OwnPagesFrom, bytes);
        set(SpareAtMost, 2 * bytes);
    }

    static nint Find(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), name, out var found) ? found : 0;
}
