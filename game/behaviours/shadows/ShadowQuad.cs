using System.Numerics;

namespace Lantern;

/// <summary>
/// A shadow on the floor: what somebody looks like now, on a sheet of four corners. The corners 0 and 2 lie just below his feet, 1 and 3 at his head;
/// the sheet is a mesh on the object or below it.
/// </summary>
public abstract class ShadowQuad : Behaviour
{
    // What the sheet shows round his feet, in world units.
    const float HalfWidth = 1.5f;
    const float Bottom = -.74f;
    const float Top = 4;

    Character? character;

    public string CharacterName { get; set; } = "Varaza";

    /// <summary>Who else it can be; the first one comes first.</summary>
    public string CharacterName2 { get; set; } = "CoatVaraza";

    /// <summary>From his place; it follows from who he is.</summary>
    public float XOffset { get; set; }
    public float YOffset { get; set; }

    /// <summary>How dark it is, when not as its material says.</summary>
    public float ShadowAlfa { get; set; }
    public int SortingOrder { get; set; } = 1;

    protected MeshRenderer? meshRenderer { get; private set; }

    protected bool HasOwnAlpha => ShadowAlfa > .01f;

    /// <summary>A black sheet, one unit wide.</summary>
    public static MeshRenderer NewSheet() =>
        new()
        {
            Mesh = new()
            {
                Vertices = new Vector3[4],
                Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
                TextureCoordinates = new Vector2[4],
                Triangles = [0, 3, 1, 0, 1, 2],
            },
            Material = new() { Color = Color.Black with { A = .5f } },
            SortingLayer = SortingLayers.Background,
        };

    protected override void OnCreate()
    {
        meshRenderer = Object.GetBelow<MeshRenderer>(inactive: true);
        if (HasOwnAlpha)
            Darken(ShadowAlfa);
    }

    protected void Darken(float alpha)
    {
        if (meshRenderer != null)
            meshRenderer.Material.Color = meshRenderer.Material.Color with { A = alpha };
    }

    /// <summary>None until one of the two is in the room.</summary>
    protected Character? Find()
    {
        if (character.OrNull() is { } held)
            return held;
        var people = GameManager.Instance.Characters;
        if (people.Find(CharacterName) is { } first)
            (character, XOffset, YOffset) = (first, -.009f, -.044f);
        else if (people.Find(CharacterName2) is { } second)
            (character, XOffset, YOffset) = (second, .0398f, .0525f);
        return character.OrNull();
    }

    protected void Wear(Character person)
    {
        if (meshRenderer == null || person.Get<SpriteRenderer>() is not { } looks)
            return;
        // this is the shadow that he throws
        looks.ThrowsShadow = false;
        meshRenderer.Material.Texture = looks.Sprite;
        (meshRenderer.SortingLayer, meshRenderer.SortingOrder) = (SortingLayers.Background, SortingOrder);
        if (looks.Sprite is { } sprite && meshRenderer.Mesh.TextureCoordinates is { Length: 4 } corners)
            Stretch(corners, sprite.Bounds, looks.FlipX ? -HalfWidth : HalfWidth);
    }

    /// <summary>Every pose has a picture of its own size; on the sheet all are alike, and stand on the same spot.</summary>
    static void Stretch(Vector2[] corners, Bounds picture, float right)
    {
        (corners[0], corners[2]) = (At(-right, Bottom), At(right, Bottom));
        (corners[3], corners[1]) = (At(-right, Top), At(right, Top));

        Vector2 At(float x, float y) => (new Vector2(x, y) - picture.Min) / picture.Size;
    }

    /// <summary>Turns the sheet over.</summary>
    protected void flipNormals()
    {
        if (meshRenderer?.Mesh is not { } mesh)
            return;
        mesh.Normals = [.. mesh.Normals.Select(normal => -normal)];
        for (var i = 0; i + 2 < mesh.Triangles.Length; i += 3)
            (mesh.Triangles[i], mesh.Triangles[i + 1]) = (mesh.Triangles[i + 1], mesh.Triangles[i]);
    }
}
