namespace Lantern.Graphs;

/// <summary>Two titles in the dark; then he walks up to the door, and is let in.</summary>
public sealed class house_arrival : Graph
{
    public required List<SceneObject> Spawnpoints;
    public required SceneObject Doorstep;

    public house_arrival() => OnRoom(Prepare, Arrive, async () => RoomExitDone());

    async Chain Prepare()
    {
        SetStringStat(Season.Two.Statistic, "HOUSE");
        await SpawnPlayer(Spawnpoints, "Guest", "guest");
        SetFadeDuration(9999);
        RoomAwakeDone();
    }

    async Chain Arrive()
    {
        CutsceneStart();
        RoomStartDone();
        PlaySong(HouseRoom.Upstairs, loop: true);
        await ShowTitleUI("ARRIVAL_TITLE");
        await ShowTitleUI("ARRIVAL_DATE");
        await FadeIn(1);
        await MoveCharacter("Guest", Doorstep);
        await Think("ARRIVAL_THOUGHT");
        LoadRoom("house_hall", fadeOut: true);
    }
}
