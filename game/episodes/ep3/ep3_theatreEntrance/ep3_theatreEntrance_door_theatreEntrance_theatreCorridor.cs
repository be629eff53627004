namespace Lantern.Graphs;

/// <summary>He goes in, while the view climbs the front of the theatre.</summary>
public sealed class ep3_theatreEntrance_door_theatreEntrance_theatreCorridor : Graph
{
    public required SceneObject wp_varaza_exit;
    public required SceneObject camera_movement;
    public required SceneObject wp_camera;

    public ep3_theatreEntrance_door_theatreEntrance_theatreCorridor() => OnDoorOpen(GoIn);

    async Chain GoIn()
    {
        DisableObject("NavObstacle");
        ShowInventory(false);
        PlaySong("MUSIC_DARKNESS_LIGHT_V5", loop: true);
        camera_movement.Position = wp_camera.Position;
        CameraFollowObject(camera_movement, inmediate: false);
        SetRoomCameraScrollAxes(y: true, x: false);
        DisableObject(Self);
        CutsceneStart();
        await Delay(1);
        await MoveCharacter("Varaza", wp_varaza_exit);
        await PlayCustomAnimation("Varaza", "Varaza-enteringTheatre");
        await Delay(7);
        LoadRoom("ep3_theatreCorridor", fadeOut: true);
    }
}
