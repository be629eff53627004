namespace Lantern.Graphs;

/// <summary>Somebody shows a picture while he talks of it.</summary>
public abstract class PictureInTalkGraph : Graph
{
    public required SceneObject Photo;

    protected async Chain Show()
    {
        await FullImageShow(Photo);
        DialogResume();
    }

    protected async Chain Hide()
    {
        await FullImageHide();
        DialogResume();
    }
}
