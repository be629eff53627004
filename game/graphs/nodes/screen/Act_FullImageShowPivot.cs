using System.Numerics;

namespace Lantern.Graphs;

/// <summary>The same, placed by another point than its middle.</summary>
public sealed class Act_FullImageShowPivot : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In(SceneObject? Image, Vector2 pivot)
    {
        GameManager.Instance.GameUI.FullImageFadeInDone += FadedIn;
        if (Image.Living()?.Get<SpriteWrapper>() is { } picture)
            GameManager.Instance.GameUI.FullImageShow(picture.Sprite, pivot);
    }

    void FadedIn()
    {
        GameManager.Instance.GameUI.FullImageFadeInDone -= FadedIn;
        Finish(Finished);
    }
}
