using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;

namespace Lantern.Rooms;

/// <summary>Finds the plans of a build by their namespace. Asking for all its classes would load every graph before the first picture.</summary>
static class RoomTypeIndex
{
    static readonly Dictionary<Assembly, Type[]> known = [];

    /// <summary>In the order of their names.</summary>
    public static IEnumerable<Type> Of<T>(Assembly build)
    {
        if (!known.TryGetValue(build, out var types))
            known[build] = types = Read(build);
        return types.Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract);
    }

    static Type[] Read(Assembly build)
    {
        using var file = new PEReader(File.OpenRead(build.Location));
        var index = file.GetMetadataReader();
        var (home, types) = (typeof(RoomTypeIndex).Namespace!, new List<Type>());
        foreach (var entry in index.TypeDefinitions)
        {
            var type = index.GetTypeDefinition(entry);
            if (index.StringComparer.Equals(type.Namespace, home))
                types.Add(build.GetType($"{home}.{index.GetString(type.Name)}")!);
        }
        return [.. types.OrderBy(type => type.Name, StringComparer.Ordinal)];
    }
}
