namespace Lantern.Graphs;

/// <summary>The first view falls down the whole shaft.</summary>
public sealed class ep7_room_holeBottom : Graph
{
    public required SceneObject SpawnPoint;
    public required SceneObject Camera;

    bool First_time;

    public ep7_room_holeBottom() => OnRoom(Awake, Start, () => ExitStopping(0.5f, "AMB_HOLEBOTTOM"));

    async Chain Awake()
    {
        await SpawnCharacter("zizuvuraz", SpawnPoint, out var doctor);
        SetPlayerCharacter("", doctor);
        First_time = Once("HOLE_BOTTOM_FIRST_TIME");
        if (!First_time)
            CameraFollowObject(doctor, inmediate: true);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        PlaySound("AMB_HOLEBOTTOM", loop: true);
        if (First_time)
            await FallDownShaft();
        RoomStartDone();
    }

    async Chain FallDownShaft()
    {
        CutsceneStart();
        _ = FadeIn(2);
        await SetAnimatorState(Camera, "VerticalScroll");
        ToggleComponent<Animator>(Camera);
        CameraFollowObject(Player, inmediate: false);
        CutsceneEnd();
    }
}
