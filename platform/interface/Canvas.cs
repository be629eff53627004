using System.Numerics;

namespace Lantern.Platform;

/// <summary>
/// Lies over the picture. Its controls stand below its object, in world units from the middle of the view; it goes where the camera goes,
/// so that a control can be given a place of the world as it is.
/// </summary>
public sealed class Canvas : Behaviour
{
    /// <summary>Through which it is seen: the main one, when none is given.</summary>
    public Camera? Camera { get; set; }

    /// <summary>The higher, the nearer. A canvas below another may lie elsewhere than that one.</summary>
    public int Order { get; set; }

    /// <summary>After every camera, and before whoever puts a control at a place of the world.</summary>
    protected internal override int Turn => 100;

    internal bool IsWithinAnother => Object.Parent?.GetAbove<Canvas>() != null;

    /// <summary>The objects that take the pointer there, the topmost first. The point is one of the screen's, from its lower left.</summary>
    public IReadOnlyList<SceneObject> At(Vector2 point) => World.Current.Interface.At(point, this);

    protected internal override void OnEnable()
    {
        World.Current.Interface.Add(this);
        Follow();
    }

    protected internal override void OnDisable() => World.Current.Interface.Remove(this);

    protected internal override void LateUpdate() => Follow();

    void Follow()
    {
        if (IsWithinAnother || (Camera.OrNull() ?? Camera.Main) is not { } camera)
            return;
        Object.Position = camera.Object.Position with { Z = Object.Position.Z };
        Object.LocalScale = new(camera.HalfHeight / View.HalfHeight);
    }
}
