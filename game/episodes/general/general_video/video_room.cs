namespace Lantern.Graphs;

/// <summary>Shows what is on the screen of a room, and goes on.</summary>
public sealed class video_room : Graph
{
    public string Load_Room = "";

    [FoundAtStart("Plane")]
    public SceneObject? plane;

    public video_room() => OnRoom(async () => RoomAwakeDone(), Show, async () => RoomExitDone(), onOwnObject: true);

    async Chain Show()
    {
        HideMouse();
        CutsceneStart();
        await PlayVideo(plane);
        LoadRoom(Load_Room, fadeOut: true);
    }
}
