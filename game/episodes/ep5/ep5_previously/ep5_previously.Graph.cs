namespace Lantern.Graphs;

public sealed class ep5_previously : RecapGraph
{
    public required SceneObject FullImage1;
    public required SceneObject FullImage2;
    public required SceneObject FullImage3;
    public required SceneObject FullImage4;
    public required SceneObject FullImage5;
    public required SceneObject FullImage6;
    public required SceneObject FullImage7;

    protected override async Chain Tell()
    {
        PlaySongInmediate("PREVIOUSLY", loop: true);
        await TitlePage();
        SceneObject[] pages = [FullImage1, FullImage2, FullImage3, FullImage4, FullImage5, FullImage6, FullImage7];
        foreach (var (index, page) in pages.Index())
            await PreviouslyPage(page, "PREVIOUSLY_" + (index + 1), hidesPicture: true);
        LoadRoom("ep5_coldOpen", fadeOut: true);
    }
}
