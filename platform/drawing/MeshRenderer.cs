using System.Numerics;

namespace Lantern.Platform;

/// <summary>Shows a mesh, covered with its material's picture.</summary>
public sealed class MeshRenderer : Renderer
{
    Mesh mesh = new();

    /// <summary>Its own: what is set here is copied.</summary>
    public Mesh Mesh
    {
        get => mesh;
        set => mesh = value.Copy();
    }

    public override Bounds Bounds =>
        Bounds.Around([
            .. mesh.Vertices.Select(vertex =>
            {
                var place = Object.PointToWorld(vertex);
                return new Vector2(place.X, place.Y);
            }),
        ]);
}
