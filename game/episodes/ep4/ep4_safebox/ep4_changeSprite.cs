namespace Lantern.Graphs;

/// <summary>Gives one thing the picture of another.</summary>
[Palette("Graphs", "Change sprite")]
public sealed class ep4_changeSprite : GraphLogic
{
    public bool Out => true;

    public void In(SceneObject? oldspr, SceneObject? spr)
    {
        if (oldspr.OrNull() is { } changed && spr.OrNull() is { } model)
            changed.Get<SpriteRenderer>()!.Sprite = model.Get<SpriteRenderer>()!.Sprite;
    }
}
