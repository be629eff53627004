namespace Lantern.Graphs;

/// <summary>The old monsignor's evening begins in the dark, with the first of six prayers.</summary>
public sealed class ep2_room_monsignorIntro : Graph
{
    public required List<SceneObject> Spawpoints = [];

    public ep2_room_monsignorIntro() => OnRoom(awake: () => AwakeWith(Spawpoints, "Monsignorold", "monsignorold"), start: BeginToPray, exit: ExitAtOnce);

    async Chain BeginToPray()
    {
        ShowInventory(false);
        _ = FadeOut(0);
        PlaySong("MUSIC_MONSIGNOR_INTRO", loop: true);
        await ShowTitleUI("INTRO_PRAYER_1");
        FlagNumberSet("INTRO_PRAYER_EP2", 1);
        await FadeIn(0.3f);
        RoomStartDone();
    }
}
