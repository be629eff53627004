namespace Lantern.Graphs;

/// <summary>The beach: empty, then with Sister Judith, then with her habit. To find that is a secret.</summary>
public sealed class ep2_room_beach : Ep2RoomGraph
{
    public required List<SceneObject> Spawpoints;

    public ep2_room_beach()
    {
        OnRoom(Awake, Start, () => ExitStopping(0, "FX_AMBIENCE_BEACH"), GiveDebugItems);
        OnCustomEvent("SISTER_JUDITH_READY_TO_SUICIDE", SayGoodbye);
    }

    async Chain Awake()
    {
        await SpawnDressed(Spawpoints);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        await PlayMusic();
        PlaySound("FX_AMBIENCE_BEACH", loop: true);
        if (FlagBoolCheck("SISTER_JUDITH_GONE"))
            ShowJudithOrHabit();
        RoomStartDone();
    }

    void ShowJudithOrHabit()
    {
        if (!AnyFlag("MOTHER_ELIZABETH_GONE", "SISTER_JUDITH_READY_TO_SUICIDE"))
            EnableObjects("ACT_SISTERJUDITH_B", "SISTER_JUDITH_B", "NavObstacle");
        else if (Once("nunhabit_on_the_floor"))
            FindTheHabit();
    }

    static void FindTheHabit()
    {
        DisableObjects("ACT_SISTERJUDITH_B", "SISTER_JUDITH_B", "NavObstacle");
        EnableObjects("nunhabit_Scene", "INT_NUNHABIT");
        PlaySound("FX_FEAR_NUNHABIT");
        AchGrant(AchievementIds.ACHIEVEMENT_23);
        SecretFound("SECRET_2_2");
    }

    /// <summary>The last entry of her talk.</summary>
    static async Chain SayGoodbye()
    {
        ShowTalk(false);
        FlagBoolSet("SISTER_JUDITH_READY_TO_SUICIDE", true);
        BackToTalk(frame: false);
    }
}
