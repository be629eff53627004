using System.Runtime.InteropServices;

namespace Lantern.Desktop;

/// <summary>Bitmaps are native memory, and glibc keeps what was freed in per-thread arenas: so they are limited and trimmed.</summary>
static class NativeMemoryTuning
{
    const int OwnPagesFrom = -3;
    const int MostArenas = -8;

    static readonly unsafe delegate* unmanaged[Cdecl]<int, int, int> set = (delegate* unmanaged[Cdecl]<int, int, int>)Find("mallopt");
    static readonly unsafe delegate* unmanaged[Cdecl]<nuint, int> trim = (delegate* unmanaged[Cdecl]<nuint, int>)Find("malloc_trim");

    /// <summary>Before other threads begin.</summary>
    public static unsafe void LimitArenas()
    {
        if (set == null)
            return;
        set(OwnPagesFrom, 128 << 10);
        set(MostArenas, 2);
    }

    public static unsafe void Trim()
    {
        if (trim != null)
            trim(0);
    }

    static nint Find(string name) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), name, out var found) ? found : 0;
}
