namespace Lantern.Graphs;

public sealed class ep5_room_mirrorRoom : Ep5RoomGraph
{
    protected override async Chain Arrange()
    {
        Nested<ep5_mirrorroom_mirrorpatient>().In();
        if (GetState("INT_WINDOW") == "window_closed")
            ConfigInteractiveObject(
                FindObject("INT_WINDOW"),
                hasReact: false,
                hasInspect: true,
                inmediateInspect: true,
                state: Act_ConfigInteractiveObject.ConfigureState.Inspect,
                changeToReact: false
            );
    }

    protected override async Chain Start()
    {
        PlaySong("SILENCE", loop: false);
        var stage = FlagStringGet("MIRROR_PATIENT_STATE");
        if (stage is "" or "STATE0")
            PlaySound("SFX_MIRROR_ST0", loop: true);
        else if (stage == "STATE1")
            PlaySound("SFX_MIRROR_ST1", loop: true);
        RoomStartDone();
    }

    protected override Chain Exit()
    {
        AchCheck(AchievementIds.ACHIEVEMENT_01);
        return ExitStopping(0.2f, "SFX_MIRROR_ST0", "SFX_MIRROR_ST1");
    }
}
