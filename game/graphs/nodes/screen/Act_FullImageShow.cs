namespace Lantern.Graphs;

/// <summary>Shows the picture that an object carries over the whole screen. Without one it never finishes.</summary>
public sealed class Act_FullImageShow : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(SceneObject? Image)
    {
        GameManager.Instance.GameUI.FullImageFadeInDone += FadedIn;
        if (Image.Living()?.Get<SpriteWrapper>() is { } picture)
            GameManager.Instance.GameUI.FullImageShow(picture.Sprite);
    }

    void FadedIn()
    {
        GameManager.Instance.GameUI.FullImageFadeInDone -= FadedIn;
        Finish(Finished);
    }
}
