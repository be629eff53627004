namespace Lantern.Graphs;

/// <summary>The last stretch to Vezir's hut, on foot.</summary>
public sealed class ep5_arrival : Graph
{
    public required SceneObject ZizuvurazSP;
    public required SceneObject RizadavuSP;

    public ep5_arrival() => OnRoom(Awake, Start, Exit);

    async Chain Awake()
    {
        await SpawnPlayer([ZizuvurazSP], "Zizuvuraz", "zizuvuraz");
        await SpawnCharacter("rizadavu", RizadavuSP, out _);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        CutsceneStart();
        _ = FadeOut(0);
        ShowInventory(false);
        PlaySound("AMB_ARRIVAL", loop: true);
        MakeVisible("ArrivalBackground");
        await Delay(1);
        PlaySongInmediate("INTERLUDE", false);
        await Delay(3);
        await FadeIn(3);
        CutsceneEnd();
        RoomStartDone();
    }

    async Chain Exit()
    {
        PlaySong("SILENCE", true);
        StopSound("AMB_ARRIVAL");
        PlaySound("SFX_ENDING_1");
        await Delay(2);
        RoomExitDone();
    }
}
