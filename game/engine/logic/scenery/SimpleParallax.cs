using System.Numerics;

namespace Lantern;

/// <summary>A layer that moves with the view, but not as fast; what is farther away goes against it.</summary>
public sealed class SimpleParallax : Behaviour
{
    Camera? mainCamera;
    RoomCamera? roomCamera;
    SceneObject? target;
    Vector3 lastCameraPos;
    bool initialized;

    public float MultiplierX { get; set; } = -.15f;
    public float MultiplierY { get; set; }

    /// <summary>Doesn't wait until the camera follows somebody.</summary>
    public bool useRoomCameraAsTarget { get; set; }

    /// <summary>With the camera there, the layer lies where the scene has put it.</summary>
    public SceneObject? ReferenceTransform { get; set; }

    protected override void OnCreate()
    {
        mainCamera = Camera.Main;
        roomCamera = mainCamera?.Get<RoomCamera>();
        lastCameraPos = mainCamera?.Object.Position ?? default;
        if (useRoomCameraAsTarget)
            target = roomCamera?.Object;
    }

    protected override void Update()
    {
        if (initialized)
            Move(lastCameraPos);
        else if (roomCamera.Living() is { } camera && (target ??= camera.Target) != null)
        {
            initialized = true;
            Move(ReferenceTransform.Living()?.Position ?? default);
        }
    }

    void Move(Vector3 from)
    {
        if (mainCamera.Living() is not { } camera)
            return;
        lastCameraPos = camera.Object.Position;
        var way = lastCameraPos - from;
        Object.Position += new Vector3(way.X * MultiplierX, way.Y * MultiplierY, 0);
    }
}
