namespace Lantern.Graphs;

public sealed class ep5_wakeup : Graph
{
    public required SceneObject WFSpawnPoint;
    public required SceneObject WindowWaypoint1;
    public required SceneObject WindowWaypoint2;

    SceneObject? doctor;

    public ep5_wakeup() => OnRoom(Awake, Start, Exit);

    async Chain Awake()
    {
        await SpawnCharacter("zizuvuraz", WFSpawnPoint, out doctor);
        MakeInvisible(doctor);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        PlaySound("AMB_WAKEUP", loop: true);
        ShowInventory(false);
        CutsceneStart();
        await WakeUp();
        await GoToWindow();
        await Delay(2);
        LoadRoom("ep5_carriageWay", fadeOut: true);
    }

    async Chain WakeUp()
    {
        await Delay(1);
        await SetState("SCN_ZIZUVURAZ", "Awaking");
        _ = SetState("SCN_ZIZUVURAZ", "Awake");
        await Delay(2);
        await Think("ZIZUVURAZ_AWAKE_1");
        await Think("ZIZUVURAZ_AWAKE_2");
        ShowInventory(false);
        await Delay(2);
    }

    async Chain GoToWindow()
    {
        await SetAnimatorState("SCN_ZIZUVURAZ", "GetsUp");
        MakeVisible(doctor);
        MakeInvisible("SCN_ZIZUVURAZ");
        await Delay(1.5f);
        await MoveCharacter(doctor, WindowWaypoint1);
        await MoveCharacter(doctor, WindowWaypoint2);
        await PlayCharacterAnimation(doctor, Idle, Orientation.UpRight, backToIdle: true);
        await Think("ZIZUVURAZ_AWAKE_3");
        ShowInventory(false);
    }

    async Chain Exit()
    {
        _ = SetAnimatorState("GFX_CANDLE", "GoesDown");
        await Delay(3);
        await ExitStopping(4, "AMB_WAKEUP");
    }
}
