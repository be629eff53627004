namespace Lantern.Graphs;

/// <summary>A recap of three pages that are turned onto one another. The second has two texts.</summary>
public abstract class AlbumRecap([Names(Named.Room)] string next) : RecapGraph
{
    public required SceneObject FullImage1;
    public required SceneObject FullImage2;
    public required SceneObject FullImage3;

    protected override async Chain Tell()
    {
        PlaySong("MUSIC_PREVIOUSLY", loop: true);
        await TitlePage();
        await TurnTo(FullImage1, "PREVIOUSLY_PAGE_1");
        await TurnTo(FullImage2, "PREVIOUSLY_PAGE_2");
        await ReadOn(FullImage2, "PREVIOUSLY_PAGE_2B");
        await TurnTo(FullImage3, "PREVIOUSLY_PAGE_3");
        StopSong(Fade);
        LoadRoom(next, fadeOut: true);
    }
}
