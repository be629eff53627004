namespace Lantern.Graphs;

public sealed class ep2_previously : RecapGraph
{
    public required SceneObject FullImage1;
    public required SceneObject FullImage2;
    public required SceneObject FullImage3;

    protected override async Chain Tell()
    {
        PlaySong("MUSIC_PREVIOUSLY", loop: true);
        Savegame();
        await TitlePage();
        await TurnTo(FullImage1, "PREVIOUSLY_PAGE_1");
        await TurnTo(FullImage2, "PREVIOUSLY_PAGE_2");
        await TurnTo(FullImage3, "PREVIOUSLY_PAGE_3");
        await ReadOn(FullImage3, "PREVIOUSLY_PAGE_3B");
        StopSong(Fade);
        LoadRoom("ep2_monsignorIntro", fadeOut: true);
    }
}
