namespace Lantern.Graphs;

/// <summary>The first time he comes by falling.</summary>
public sealed class ep6_room_deadEnd : Graph
{
    public required List<SceneObject> SpawnPoints;
    bool hasFallen;

    public ep6_room_deadEnd() => OnRoom(Awake, Start, () => ExitStopping(.5f, "AMB_CAVE"));

    Chain Awake()
    {
        hasFallen = Once("DEAD_END_FIRST_TIME");
        if (!hasFallen)
            return AwakeWith(SpawnPoints, "ZizuvurazLantern", "zizuvurazLantern");
        SetFadeDuration(9999);
        EnableAllChildren("DarknessForeground");
        return AwakeWith(SpawnPoints, "Zizuvuraz", "zizuvuraz");
    }

    async Chain Start()
    {
        PlaySound("AMB_CAVE", loop: true);
        Nested<mansion_nomusic_zone>().In();
        if (hasFallen)
            await ComeRound();
        RoomStartDone();
    }

    async Chain ComeRound()
    {
        CutsceneStart();
        _ = PlayCharacterAnimation("", Crouch, offset: 1);
        ShowInventory(false);
        await FadeIn(4);
        ShowInventory(true);
        _ = PlayCharacterAnimation("", RiseUp, backToIdle: true);
        await ThinkInCutscene("FALL_THINK", "FALL_THINK2");
    }
}
