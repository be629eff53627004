namespace Lantern.Graphs;

/// <summary>A recap of three pictures, each gone before the next comes.</summary>
public abstract class SlideRecap([Names(Named.Room)] string next) : RecapGraph
{
    public required SceneObject FullImage1;
    public required SceneObject FullImage2;
    public required SceneObject FullImage3;

    protected virtual void StartSong() => PlaySongInmediate("PREVIOUSLY", loop: true);

    protected override async Chain Tell()
    {
        StartSong();
        await TitlePage();
        await PreviouslyPage(FullImage1, "PREVIOUSLY_1", hidesPicture: true);
        await PreviouslyPage(FullImage2, "PREVIOUSLY_2", hidesPicture: true);
        await PreviouslyPage(FullImage3, "PREVIOUSLY_3", hidesPicture: true);
        LoadRoom(next, fadeOut: true);
    }
}
