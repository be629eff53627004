using System.Numerics;

namespace Lantern.Platform;

/// <summary>Triangles that carry a picture, in the units of their object. They are seen from both sides.</summary>
public sealed class Mesh
{
    public Vector3[] Vertices { get; set; } = [];
    public Vector3[] Normals { get; set; } = [];

    /// <summary>Where each vertex lies in the picture: from 0,0 at its lower left to 1,1.</summary>
    public Vector2[] TextureCoordinates { get; set; } = [];

    /// <summary>Three vertices after another make a triangle.</summary>
    public int[] Triangles { get; set; } = [];

    public Mesh Copy() =>
        new()
        {
            Vertices = [.. Vertices],
            Normals = [.. Normals],
            TextureCoordinates = [.. TextureCoordinates],
            Triangles = [.. Triangles],
        };
}
