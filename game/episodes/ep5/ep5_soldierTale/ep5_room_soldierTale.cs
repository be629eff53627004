namespace Lantern.Graphs;

public sealed class ep5_room_soldierTale : Ep5RoomGraph
{
    public required SceneObject ep5_walkingSoldier2;
    public required SceneObject ep5_walkingSoldier3;
    public required SceneObject ep5_walkingSoldier4;
    public required SceneObject Way_Point2;
    public required SceneObject Way_Point3;
    public required SceneObject Way_Point4;

    [Names(Named.Sound)]
    public string AmbientSound = "AMB_ENTRANCE";
    public float CrossfadeDuration = 0.5f;

    protected override Chain BringIn() => SpawnPlayer(Spawn_Points, "Soldier", "Soldier");

    protected override async Chain Arrange()
    {
        CutsceneStart();
        await SpawnCharacter("WalkingSoldier2", ep5_walkingSoldier2, out _);
        await SpawnCharacter("WalkingSoldier3", ep5_walkingSoldier3, out _);
        await SpawnCharacter("WalkingSoldier4", ep5_walkingSoldier4, out _);
        _ = FadeIn(9999);
        PlaySong("SOLDIERTALE_SONG", loop: true);
        await Delay(3);
        await TellOnLabel("title_text", "FADE_INITIAL_TEXT", fadeOut: 1);
        await Delay(2);
        CutsceneEnd();
    }

    protected override async Chain Start()
    {
        PlaySound(AmbientSound, loop: true);
        ShowInventory(false);
        _ = MoveCharacter("WalkingSoldier2", Way_Point2);
        _ = MoveCharacter("WalkingSoldier3", Way_Point3);
        _ = MoveCharacter("WalkingSoldier4", Way_Point4);
        RoomStartDone();
    }

    protected override Chain Exit()
    {
        StopSound("FX_TALE_BEAT_2");
        return ExitStopping(CrossfadeDuration, AmbientSound, "FX_TALE_BEAT");
    }
}
