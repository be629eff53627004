namespace Lantern.Graphs;

/// <summary>The wicker man at the gate burns once the chapel has been found; a song greets the working lighthouse.</summary>
public sealed class ep7_room_gateHill : Season2RoomGraph
{
    public required SceneObject WickermanBurningSound;

    protected override void Arrange()
    {
        if (!FlagFirstTime("RUINEDCHAPEL_DISCOVERED", true, "GATEHILL"))
            return;
        _ = SetState(WickermanBurningSound, "Active");
        EnableAllChildren("WICKERMAN_GATEHILL_BURNING");
        DisableAllChildren("WICKERMAN_GATEHILL");
    }

    protected override async Chain Start()
    {
        PlaySound("AMB_SOFT_WIND_CALM", loop: true);
        RoomStartDone();
        if (!FlagFirstTime("LIGHTHOUSE_WORKING", true, ""))
            return;
        await Delay(2);
        PlaySongInmediate("CRYTONIGHT_2", loop: false);
    }

    protected override async Chain Exit()
    {
        await ExitStopping(0.5f, "AMB_SOFT_WIND_CALM");
        AchCheck(AchievementIds.ACHIEVEMENT_08);
    }
}
