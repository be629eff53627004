namespace Lantern.Graphs;

public sealed class ep6_previously : RecapGraph
{
    public required SceneObject FullImage1;
    public required SceneObject FullImage2;
    public required SceneObject FullImage3;

    protected override async Chain Tell()
    {
        PlaySong("PREVIOUSLY", loop: true);
        await TitlePage();
        await PreviouslyPage(FullImage1, "PREVIOUSLY_1", hidesPicture: true);
        await PreviouslyPage(FullImage2, "PREVIOUSLY_2", hidesPicture: true);
        await PreviouslyPage(FullImage3, "PREVIOUSLY_3", hidesPicture: true);
        LoadRoom("ep6_coldOpen", fadeOut: true);
    }
}
