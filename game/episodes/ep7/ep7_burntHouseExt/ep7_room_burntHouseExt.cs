namespace Lantern.Graphs;

public sealed class ep7_room_burntHouseExt : Season2RoomGraph
{
    bool hasCaughtFire;

    protected override void Arrange()
    {
        hasCaughtFire = FlagFirstTime("DIARY_READ", true, "_BURNTHOUSEEXT");
        if (!hasCaughtFire)
            return;
        EnableAllChildren("WICKERMAN_BURNTHOUSEEXT_BURNING");
        DisableAllChildren("WICKERMAN_BURNTHOUSEEXT");
        _ = SetAnimatorState("INT_BURNTHOUSE_WICKERMAN_BURNING", "CatchesFire");
    }

    protected override async Chain Start()
    {
        PlaySound("AMB_BURNT_HOUSE", loop: true);
        if (FlagFirstTime("BURNTHOUSE_DISCOVERED", true, ""))
            _ = BeginSong();
        if (hasCaughtFire)
        {
            CutsceneStart();
            await Delay(3);
            CutsceneEnd();
        }
        RoomStartDone();
    }

    async Chain BeginSong()
    {
        await Delay(2);
        PlaySong("CRYTONIGHT_1", loop: false);
    }

    protected override async Chain Exit()
    {
        await ExitStopping(.5f, "AMB_BURNT_HOUSE");
        AchCheck(AchievementIds.ACHIEVEMENT_08);
    }
}
