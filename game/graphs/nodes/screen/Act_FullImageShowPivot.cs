using System.Numerics;

namespace Lantern.Graphs;

/// <summary>The same, placed by another point than its middle.</summary>
[Palette("_QEV/UI", "IMG0 Full Image Show with pivot point")]
public sealed class Act_FullImageShowPivot : AwaitingNode
{
    public bool Out => true;

    protected override event GameManager.GameManagerEvent? End
    {
        add => GameManager.Instance.GameUI.FullImageFadeInDone += value;
        remove => GameManager.Instance.GameUI.FullImageFadeInDone -= value;
    }

    public void In(SceneObject? Image, Vector2 pivot)
    {
        AwaitEnd();
        if (Image.OrNull()?.Get<SpriteWrapper>() is { } picture)
            GameManager.Instance.GameUI.FullImageShow(picture.Sprite, pivot);
    }
}
