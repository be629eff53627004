namespace Lantern.Graphs;

/// <summary>The lord's walk ends here. Later the ribbon lies on the shore, and at last a wicker man may stand there.</summary>
public sealed class ep7_room_lakeShore : Graph
{
    public required List<SceneObject> SpawnPoints;
    public required SceneObject lord_spawnpoint;
    public required SceneObject zizuvuraz_walk_with_lord_spawnpoint;
    public required SceneObject move_1_zizuvuraz;
    public required SceneObject move_1_lord;
    public required SceneObject move_2_lord;
    public required SceneObject move_3_lord;

    bool taking_a_walk = true;

    public ep7_room_lakeShore()
    {
        OnRoom(Awake, Start, () => ExitStopping(0.5f, "AMB_LAKE"), Debug);
        OnCustomEvent("MOVE_1", GoToWater);
        OnCustomEvent("LORD_LEAVES", LordDrawsBack);
        OnCustomEvent("LORD_TURNS", LordTurns);
        OnCustomEvent("LORD_LEAVES2", LordLeaves);
    }

    async Chain Awake()
    {
        taking_a_walk = Once("LORD_LAKESHORE_DONE");
        await (taking_a_walk ? ComeWithLord() : SpawnPlayer(SpawnPoints, "Zizuvuraz", "zizuvuraz"));
        FlagBoolSet("LAKESHORE_VISITED", true);
        if (FlagStringCheck("RIBBON_LOCATION", "LAKESHORE"))
        {
            await SetAnimatorState("GFX_RIBBON_LAKESHORE", "Idle");
            EnableObjects("INT_RIBBON_LAKESHORE", "TRG_RIBBON_LAKESHORE");
        }
        else
            _ = SetAnimatorState("GFX_RIBBON_LAKESHORE", "Disabled");
        if (AllFlags("RUINEDCHAPEL_DISCOVERED", "ZIZUVURAZ_RELIGIOUS"))
        {
            EnableAllChildren("WICKERMAN_LAKESHORE");
            DisableObject("INT_DECO_LAKE");
        }
        RoomAwakeDone();
    }

    async Chain ComeWithLord()
    {
        await SpawnCharacter("lord", lord_spawnpoint, out _);
        await SpawnCharacter("zizuvuraz", zizuvuraz_walk_with_lord_spawnpoint, out var doctor);
        SetPlayerCharacter("", doctor);
        CameraFollowObject(doctor, inmediate: true);
    }

    async Chain Start()
    {
        if (taking_a_walk)
            _ = HearLord();
        else
            RoomStartDone();
        PlaySound("AMB_LAKE", loop: true);
    }

    async Chain HearLord()
    {
        CutsceneStart();
        ShowInventory(false);
        ShowDialogueFrame(false);
        await Delay(3);
        await PlayDialog("ep7_lord_lakeShore");
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain GoToWater()
    {
        ShowDialogueFrame(false);
        await Delay(2);
        CutsceneStart();
        _ = StepUpToWater();
        await MoveCharacter("Lord", move_1_lord);
        await Delay(2);
        DialogResume();
    }

    async Chain StepUpToWater()
    {
        await MoveCharacter("Zizuvuraz", move_1_zizuvuraz);
        _ = PlayCharacterAnimation("Zizuvuraz", Idle, Orientation.UpLeft);
    }

    async Chain LordDrawsBack()
    {
        ShowDialogueFrame(false);
        _ = PlayCharacterAnimation("Zizuvuraz", Idle, Orientation.UpLeft);
        await PlayCharacterAnimation("Lord", Idle, Orientation.NormalRight);
        await Delay(1);
        var arrived = MoveCharacter("Lord", move_3_lord);
        _ = LookAfterHim(0.5f);
        await arrived;
        await PlayCharacterAnimation("Lord", Idle, Orientation.NormalLeft);
        await Delay(1.5f);
        DialogResume();
    }

    async Chain LordTurns()
    {
        ShowDialogueFrame(false);
        await Delay(2);
        await PlayCharacterAnimation("Lord", Idle, Orientation.NormalRight);
        DialogResume();
    }

    async Chain LordLeaves()
    {
        ShowDialogueFrame(false);
        await Delay(1);
        _ = WalkOff();
        await LookAfterHim(1);
        await Delay(1);
        DialogResume();
    }

    async Chain WalkOff()
    {
        await MoveCharacter("Lord", move_2_lord);
        DestroyCharacter("Lord");
    }

    async Chain LookAfterHim(float after)
    {
        await Delay(after);
        await PlayCharacterAnimation("Zizuvuraz", Idle, Orientation.UpRight);
    }

    async Chain Debug()
    {
        InventoryAddItem("INV_CONTAINER");
        InventoryAddItem("INV_BRACE");
        FlagBoolSet("LORD_LAKESHORE_DONE", true);
        FlagStringSet("RIBBON_LOCATION", "LAKESHORE");
    }
}
