namespace Lantern.Graphs;

/// <summary>The back street by day; the first time, he gropes his way out into the light.</summary>
public sealed class ep3_room_backstreet : Ep3RoomGraph
{
    public required List<SceneObject> Spawpoints;
    public required SceneObject wp_varaza1;
    public required SceneObject wp_varaza2;

    public ep3_room_backstreet() => OnRoom(Awake, Start, () => ExitStopping(0, "FX_AMBIENCE_BACKSTREET"), GiveDebugItems);

    Chain Awake() => AwakeWith(Spawpoints, "varazaThirsty", "VarazaThirsty");

    async Chain Start()
    {
        PlaySound("FX_AMBIENCE_BACKSTREET", loop: true);
        if (Once("BACKSTREET_FIRST_TIME"))
            await ComeOut();
        RoomStartDone();
    }

    async Chain ComeOut()
    {
        PlaySong("MUSIC_ANOTHER_SUBURB", loop: true);
        CutsceneStart();
        await Delay(1);
        await MoveCharacter("varazaThirsty", wp_varaza1);
        await Delay(0.5f);
        await MoveCharacter("varazaThirsty", wp_varaza2);
        await Think("CTS_THIRSTY_1");
        DisableObject("left-wall");
        EnableObject("NavObstacle");
        CutsceneEnd();
    }
}
