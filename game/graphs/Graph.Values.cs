using System.Numerics;

namespace Lantern.Graphs;

// Lists, strings and angles, where plain C# would throw or need several lines.
public abstract partial class Graph
{
    /// <summary>The first, with a line in the log, when there is none at that place.</summary>
    protected static T At<T>(IReadOnlyList<T> list, int index)
    {
        if (index >= 0 && index < list.Count)
            return list[index];
        GraphDebug.Error($"A list of {list.Count} has no entry {index}");
        return list[0];
    }

    /// <summary>A new list without the first such text, and an empty one when there is no such text.</summary>
    protected static IReadOnlyList<string> RemoveStringFromList(string text, IReadOnlyList<string> list)
    {
        The<Act_RemoveStringFromList>().In(text, list, out var shorter);
        return shorter ?? [];
    }

    /// <summary>In degrees, from 0 to 180.</summary>
    protected static float AngleBetween(Vector3 a, Vector3 b) =>
        a == default || b == default ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(a), Vector3.Normalize(b)), -1, 1)));
}
