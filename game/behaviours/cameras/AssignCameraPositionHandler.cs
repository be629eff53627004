namespace Lantern;

/// <summary>Lets an event of the room put its object into the middle of the view.</summary>
public sealed class AssignCameraPositionHandler : Behaviour
{
    /// <summary>Without one, nothing happens.</summary>
    public SceneObject? target { get; set; }

    public void AssignCameraPosition()
    {
        if (target.OrNull() != null && Camera.Main is { } camera)
            Object.Position = camera.Object.Position with { Z = 0 };
    }
}
