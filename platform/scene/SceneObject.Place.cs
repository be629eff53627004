using System.Numerics;

namespace Lantern.Platform;

// Where it is. World units; x and y lie in the picture, y upwards; z orders what is drawn on one layer, the nearest smallest.
public sealed partial class SceneObject
{
    Vector3 localPosition;
    Vector3 localRotation;
    Vector3 localScale = Vector3.One;
    Matrix4x4 toWorld = Matrix4x4.Identity;
    bool moved = true;

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent == null ? value : Parent.FromWorld(value);
    }

    /// <summary>From the parent, with which it moves.</summary>
    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value)
                return;
            localPosition = value;
            MarkMoved();
        }
    }

    /// <summary>Degrees about x, y and z. Half a turn about y shows it mirrored.</summary>
    public Vector3 LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            MarkMoved();
        }
    }

    /// <summary>Turns of parents are added to its own, which is exact as long as all of them turn about one axis.</summary>
    public Vector3 Rotation
    {
        get => localRotation + (Parent?.Rotation ?? default);
        set => LocalRotation = value - (Parent?.Rotation ?? default);
    }

    /// <summary>A negative part shows it mirrored.</summary>
    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            MarkMoved();
        }
    }

    public Matrix4x4 ToWorld
    {
        get
        {
            if (!moved)
                return toWorld;
            const float degree = MathF.PI / 180;
            toWorld =
                Matrix4x4.CreateScale(localScale)
                * Matrix4x4.CreateRotationZ(localRotation.Z * degree)
                * Matrix4x4.CreateRotationX(localRotation.X * degree)
                * Matrix4x4.CreateRotationY(localRotation.Y * degree)
                * Matrix4x4.CreateTranslation(localPosition);
            if (Parent != null)
                toWorld *= Parent.ToWorld;
            moved = false;
            return toWorld;
        }
    }

    public Vector3 PointToWorld(Vector3 local) => Vector3.Transform(local, ToWorld);

    public Vector3 FromWorld(Vector3 place) => Matrix4x4.Invert(ToWorld, out var back) ? Vector3.Transform(place, back) : place - Position;

    void MarkMoved()
    {
        if (moved)
            return;
        moved = true;
        foreach (var child in children)
            child.MarkMoved();
    }
}
