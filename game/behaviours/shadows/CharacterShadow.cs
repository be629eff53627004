/*
 * Lays a character's shadow sheet anew in each LateUpdate from where he stands relative to a
 * light. The way from the light to him becomes an angle, and the angle picks two neighbouring
 * corner sets to mix. ShadowLengthRatio then scales the sheet and shifts its centre. Finding him
 * comes first, because that also sets the offsets that quadCenter uses; without him or a light the
 * sheet stays as it was.
 */
using System.Numerics;

namespace Lantern;

/// <summary>The shadow that somebody throws from a light: it turns round him as he walks round the light.</summary>
public sealed class CharacterShadow : ShadowQuad
{
    // The sheet's corners for every 45 degrees of the way from the light to him, against the clock.
    static readonly Vector2[] vertices0 = [new(-.75f, -.349f), new(1.85f, -.4f), new(.25f, -.349f), new(.85f, -.4f)];
    static readonly Vector2[] vertices45 = [new(-.75f, -.2f), new(1.85f, -1.2f), new(.25f, -.2f), new(.85f, -1.2f)];
    static readonly Vector2[] vertices90 = [new(-.5f, -.17f), new(.5f, -1.3f), new(.5f, -.17f), new(-.5f, -1.3f)];
    static readonly Vector2[] vertices135 = [new(-.25f, -.2f), new(-.85f, -1.2f), new(.75f, -.2f), new(-1.85f, -1.2f)];
    static readonly Vector2[] vertices180 = [new(-.25f, -.351f), new(-.85f, -.3f), new(.75f, -.351f), new(-1.85f, -.3f)];
    static readonly Vector2[] vertices225 = [new(-.25f, -.5f), new(-.85f, .5f), new(.75f, -.5f), new(-1.85f, .5f)];
    static readonly Vector2[] vertices270 = [new(-.5f, -.53f), new(.5f, .6f), new(.5f, -.53f), new(-.5f, .6f)];
    static readonly Vector2[] vertices315 = [new(-.75f, -.5f), new(1.85f, .5f), new(.25f, -.5f), new(.85f, .5f)];
    static readonly Vector2[] vertices360 = [new(-.75f, -.351f), new(1.85f, -.3f), new(.25f, -.351f), new(.85f, -.3f)];
    /// <summary>
    /// Entry n belongs to n * 45 degrees. 0 and 360 need sets of their own, because the head edge
    /// lies below the feet at 0 and above them at 360.
    /// </summary>
    static readonly Vector2[][] references = [vertices0, vertices45, vertices90, vertices135, vertices180, vertices225, vertices270, vertices315, vertices360];

    readonly Vector3[] corners = new Vector3[4];
    bool charAboveLight;

    /// <summary>How far below or above him the sheet lies where he throws no shadow, and a double one.</summary>
    public float NoShadowYCharFeetOffset { get; set; } = 1.05f;
    public float DoubleShadowYCharFeetOffset { get; set; } = -1.05f;
    public SceneObject? LightPoint { get; set; }

    /// <summary>From 0, none, to 2.</summary>
    public float ShadowLengthRatio { get; set; } = 1;

    /// <summary>
    /// From 0 to 180 degrees the head edge lies below the feet, otherwise above. Crossing over
    /// reverses the winding of the triangles, so they are flipped once at each change to keep the
    /// same face in front.
    /// </summary>
    bool CharAboveLight
    {
        set
        {
            if (value == charAboveLight)
                return;
            charAboveLight = value;
            flipNormals();
        }
    }

    protected override void LateUpdate()
    {
        if (Find() is not { } person || LightPoint.OrNull() is not { } light)
            return;
        Wear(person);
        var (place, way) = (person.Object.Position, person.Object.Position - light.Position);
        CharAboveLight = way.Y >= 0;
        // Vector3.Lerp does not stop at its ends, so a ratio outside 0 to 2 would push the centre
        // past them.
        ShadowLengthRatio = Math.Clamp(ShadowLengthRatio, 0, 2);
        Object.Position = quadCenter(place);
        updateShadowRotationLinear(getShadowAngle(way));
    }

    /// <summary>Right under the light it is 0.</summary>
    static float getShadowAngle(Vector3 way)
    {
        var angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        return angle < 0 ? angle + 360 : angle;
    }

    Vector3 quadCenter(Vector3 place)
    {
        var z = Object.Position.Z;
        var usual = new Vector3(place.X + XOffset, place.Y + YOffset, z);
        // Both halves meet at the usual place when the ratio is 1. With YOffset -.044, a ratio of
        // .5 puts the centre .503 above him, and 1.5 puts it .547 below.
        return ShadowLengthRatio <= 1
            ? Vector3.Lerp(new(place.X, place.Y + NoShadowYCharFeetOffset, z), usual, ShadowLengthRatio)
            : Vector3.Lerp(usual, new(place.X, place.Y + DoubleShadowYCharFeetOffset, z), ShadowLengthRatio - 1);
    }

    /// <summary>Whatever its length, both ends stay one unit wide.</summary>
    void updateShadowRotationLinear(float angle)
    {
        if (meshRenderer == null)
            return;
        // 100 degrees gives pair 2 and part 10 / 45, so 90 and 135 are mixed; exactly 45 is the
        // end of pair 0. The clamp catches angle 0, which would give -1.
        var from = Math.Clamp((int)MathF.Ceiling(angle / 45) - 1, 0, 7);
        var part = (angle - from * 45) / 45;
        var half = new Vector2(.5f, 0);
        // The middle of each edge is scaled, not the corners, so the length changes and the width
        // does not.
        var feet = (Corner(0) + Corner(2)) / 2 * ShadowLengthRatio;
        var head = (Corner(1) + Corner(3)) / 2 * ShadowLengthRatio;
        corners[0] = new(feet - half, 0);
        corners[1] = new(head + half, 0);
        corners[2] = new(feet + half, 0);
        corners[3] = new(head - half, 0);
        meshRenderer.Mesh.Vertices = corners;

        Vector2 Corner(int i) => Vector2.Lerp(references[from][i], references[from + 1][i], part);
    }
}
