namespace Lantern.Graphs;

/// <summary>Shows the picture that an object carries over the whole screen. Without one it never finishes.</summary>
[Palette("_QEV/UI", "IMG0 Full Image Show")]
public sealed class Act_FullImageShow : AwaitingNode
{
    public bool Out => true;

    protected override event GameManager.GameManagerEvent? End
    {
        add => GameManager.Instance.GameUI.FullImageFadeInDone += value;
        remove => GameManager.Instance.GameUI.FullImageFadeInDone -= value;
    }

    public void In(SceneObject? Image)
    {
        AwaitEnd();
        if (Image.OrNull()?.Get<SpriteWrapper>() is { } picture)
            GameManager.Instance.GameUI.FullImageShow(picture.Sprite);
    }
}
