using System.Numerics;

namespace Lantern.Graphs;

// Random values, all from the one seedable source of the world.
public abstract partial class Graph
{
    protected static float RandomFloat(float from, float to) => from + (to - from) * World.Current.Random.NextSingle();

    /// <summary>Both ends can come.</summary>
    protected static int RandomInt(int from, int to) => World.Current.Random.Next(from, to + 1);

    protected static bool RandomBool() => RandomInt(0, 1) == 1;

    protected static T RandomFrom<T>(params IReadOnlyList<T> list) => list[RandomInt(0, list.Count - 1)];

    /// <summary>Each part by itself.</summary>
    protected static Vector3 RandomVector3(Vector3 from, Vector3 to) => new(RandomFloat(from.X, to.X), RandomFloat(from.Y, to.Y), RandomFloat(from.Z, to.Z));
}
