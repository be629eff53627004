namespace Lantern.Graphs;

public sealed class ep7_room_school : VillageGraph
{
    public required SceneObject teacher_audio_source;

    public ep7_room_school() => OnCustomEvent("PLAY_SCRIBBLE_SFX", async () => PlaySound("SFX_TEACHER_SCRIBBLE", teacher_audio_source));

    protected override void Arrange()
    {
        if (!FlagFirstTime("TEACHER_GONE", true, ""))
            return;
        DisableObjects("ACT_TEACHER", "CMB_TEACHER", "GFX_TEACHER");
        EnableObject("INT_TEACHER_CHAIR");
    }

    protected override async Chain Start()
    {
        await HearMirrorBreak(Right);
        RoomStartDone();
    }

    protected override async Chain Exit()
    {
        await FadeOutAudioSource("teacher_audio_source", .3f);
        RoomExitDone();
    }

    protected override async Chain Debug() => FlagBoolSet("DRAGON_EVENTS", true);
}
