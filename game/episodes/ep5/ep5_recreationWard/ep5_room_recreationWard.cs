namespace Lantern.Graphs;

public sealed class ep5_room_recreationWard : Ep5RoomGraph
{
    public required SceneObject SPGuardian;
    public required SceneObject SPGuardianAfterCalm;

    [Names(Named.Sound)]
    public string AmbientSound = "AMB_ASYLUM";
    public float CrossfadeDuration = 0.5f;

    protected override async Chain Arrange()
    {
        if (!FlagBoolCheck("CTS_STARINGPATIENT_BEING_CALM"))
            await SpawnCharacter("Guardian", SPGuardian, out _);
        else if (!FlagBoolCheck("VEZIR_FIGHT_DONE"))
            await SpawnCharacter("GuardianAfterCalm", SPGuardianAfterCalm, out _);
    }

    protected override async Chain Start()
    {
        PlaySound(AmbientSound, loop: true);
        _ = Enter();
        FlagBoolSet("HALLGUARD_DIALOG", true);
        Nested<ep5_music_asylum_part_1>().In();
    }

    protected override Chain Exit() => ExitStopping(CrossfadeDuration, AmbientSound);

    async Chain Enter()
    {
        CutsceneStart();
        if (!FlagBoolCheck("RECREATION_WARD_NO_FIRST_TIME"))
        {
            await Think("FIRST_TIME_IN_RECREATION_WARD");
            FlagBoolSet("RECREATION_WARD_NO_FIRST_TIME", true);
        }
        else if (FlagBoolCheck("SOLDIERTALE_COMPLETED") && !FlagBoolCheck("SOLDIER_PHOTO_TAKEN"))
        {
            FlagBoolSet("SOLDIER_PHOTO_TAKEN", true);
            await Nested<ep5_recreationWard_cts_soldier>().In();
            return;
        }
        CutsceneEnd();
        RoomStartDone();
    }
}
