using System.Numerics;

namespace Lantern;

/// <summary>
/// A shadow on the floor: what somebody looks like now, on a sheet of four corners. The corners 0 and 2 lie at his feet, 1 and 3 at his head;
/// the sheet is a mesh on the object or below it.
/// </summary>
public abstract class ShadowQuad : Behaviour
{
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

    protected MeshRenderer? Sheet { get; private set; }

    /// <summary>For the objects of a room: a black sheet, one unit wide.</summary>
    public static MeshRenderer NewSheet() =>
        new()
        {
            Mesh = new()
            {
                Vertices = new Vector3[4],
                Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
                TextureCoordinates = [new(0, 0), new(1, 1), new(1, 0), new(0, 1)],
                Triangles = [0, 3, 1, 0, 1, 2],
            },
            Material = new() { Color = Color.Black with { A = .5f } },
            SortingLayer = SortingLayers.Background,
        };

    protected override void OnCreate()
    {
        Sheet = Object.GetBelow<MeshRenderer>(inactive: true);
        if (ShadowAlfa > .01f)
            Darken(ShadowAlfa);
    }

    protected void Darken(float alpha)
    {
        if (Sheet != null)
            Sheet.Material.Color = Sheet.Material.Color with { A = alpha };
    }

    /// <summary>None until one of the two is in the room.</summary>
    protected Character? Find()
    {
        if (character.Living() is { } held)
            return held;
        var people = GameManager.Instance.Characters;
        if (people.Find(CharacterName) is { } first)
            (character, XOffset, YOffset) = (first, -.009f, -.044f);
        else if (people.Find(CharacterName2) is { } second)
            (character, XOffset, YOffset) = (second, .0398f, .0525f);
        return character.Living();
    }

    protected void Wear(Character person)
    {
        if (Sheet == null || person.Get<SpriteRenderer>() is not { } looks)
            return;
        // this is the shadow that he throws
        looks.ThrowsShadow = false;
        Sheet.Material.Texture = looks.Sprite;
        (Sheet.SortingLayer, Sheet.SortingOrder) = (SortingLayers.Background, SortingOrder);
        var (left, right) = looks.FlipX ? (1, 0) : (0, 1);
        var corners = Sheet.Mesh.TextureCoordinates;
        if (corners.Length == 4)
            (corners[0].X, corners[1].X, corners[2].X, corners[3].X) = (left, right, right, left);
    }

    /// <summary>Turns the sheet over.</summary>
    protected void FlipNormals()
    {
        if (Sheet?.Mesh is not { } mesh)
            return;
        mesh.Normals = [.. mesh.Normals.Select(normal => -normal)];
        for (var i = 0; i + 2 < mesh.Triangles.Length; i += 3)
            (mesh.Triangles[i], mesh.Triangles[i + 1]) = (mesh.Triangles[i + 1], mesh.Triangles[i]);
    }
}
