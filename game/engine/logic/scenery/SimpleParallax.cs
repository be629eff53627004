using System.Numerics;

namespace Lantern;

/// <summary>A layer that moves with the view, but not as fast; what is farther away goes against it.</summary>
public sealed class SimpleParallax : Behaviour
{
    Camera? mainCamera;
    Vector3 lastCameraPos;
    bool initialized;

    public float MultiplierX { get; set; } = -.15f;
    public float MultiplierY { get; set; }

    /// <summary>Doesn't wait until the camera follows somebody.</summary>
    public bool useRoomCameraAsTarget { get; set; }

    /// <summary>With the camera there, the layer lies where the scene has put it.</summary>
    public SceneObject? ReferenceTransform { get; set; }

    protected override void Update()
    {
        mainCamera = mainCamera.OrNull() ?? Camera.Main;
        if (mainCamera == null)
            return;
        if (initialized)
            Move(mainCamera, lastCameraPos);
        else if (mainCamera.Get<RoomCamera>() is { } camera && (useRoomCameraAsTarget || camera.Target.OrNull() != null))
        {
            initialized = true;
            Move(mainCamera, ReferenceTransform.OrNull()?.Position ?? default);
        }
    }

    void Move(Camera camera, Vector3 from)
    {
        lastCameraPos = camera.Object.Position;
        var way = lastCameraPos - from;
        Object.Position += new Vector3(way.X * MultiplierX, way.Y * MultiplierY, 0);
    }
}
