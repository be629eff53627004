using System.Numerics;

namespace Lantern;

/// <summary>A shadow of one shape, which is there only while he who throws it stands in an area.</summary>
public sealed class CharacterShadowFixedVertices : ShadowQuad
{
    float defaultShadowAlfa;

    public bool ToFlipNormals { get; set; }

    /// <summary>Its four points are the corners of the sheet.</summary>
    public PolygonCollider? VerticesArea { get; set; }
    public PolygonCollider? CastingShadowArea { get; set; }

    /// <summary>The corners, where no area gives them.</summary>
    public Vector3[] Vertices { get; set; } = new Vector3[4];

    protected override void OnCreate()
    {
        base.OnCreate();
        defaultShadowAlfa = meshRenderer?.Material.Color.A ?? 0;
        if (ToFlipNormals)
            flipNormals();
    }

    protected override void LateUpdate()
    {
        if (Find() is not { } person || CastingShadowArea.OrNull() is not { } area)
            return;
        var place = person.Object.Position;
        var alpha = HasOwnAlpha ? ShadowAlfa : defaultShadowAlfa;
        Darken(area.Contains(new(place.X, place.Y)) ? alpha : 0);
        Wear(person);
        Object.Position = new(place.X + XOffset, place.Y + YOffset, Object.Position.Z);
        updateShadowRotation();
    }

    void updateShadowRotation()
    {
        if (meshRenderer == null)
            return;
        if (VerticesArea.OrNull()?.Points is not { } points)
            meshRenderer.Mesh.Vertices = Vertices;
        else if (points.Count == 4)
            meshRenderer.Mesh.Vertices = [.. points.Select(point => new Vector3(point, 0))];
        else
            Log.Information("VerticesArea has to have 4 vertices in order to match them with the ShadowQuad!");
    }
}
