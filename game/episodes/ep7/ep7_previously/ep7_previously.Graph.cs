namespace Lantern.Graphs;

public sealed class ep7_previously : RecapGraph
{
    public required SceneObject FullImage1;
    public required SceneObject FullImage2;
    public required SceneObject FullImage3;

    protected override async Chain Tell()
    {
        PlaySongInmediate("PREVIOUSLY", loop: true);
        await TitlePage();
        await PreviouslyPage(FullImage1, "PREVIOUSLY_1", hidesPicture: true);
        await PreviouslyPage(FullImage2, "PREVIOUSLY_2", hidesPicture: true);
        await PreviouslyPage(FullImage3, "PREVIOUSLY_3", hidesPicture: true);
        LoadRoom("ep7_coldOpen", fadeOut: true);
    }
}
