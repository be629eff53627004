using SkiaSharp;

namespace Lantern.Rooms;

// Rooms that need a light.
public abstract partial class RoomScene
{
    /// <summary>From there to the right end nothing can be seen, until a graph switches it off.</summary>
    protected ObjectBuilder Darkness(string name, int from)
    {
        var width = Picture.Width + 2 * DarknessOverlay.Coarse - from;
        return Add(name, from + width / 2f, Scene.Height / 2f).With(Shade(DarknessOverlay.Wall(Picture.Mood, width)));
    }

    /// <summary>While he is in the room it is dim, but for the light that he carries.</summary>
    /// <param name="depth">How dark it is where his light does not reach; less than 1 where something else gives light, too.</param>
    /// <param name="night">Out of doors: the colour of the sky, which stays lighter than the ground.</param>
    protected ObjectBuilder LitBy(CharacterTemplate bearer, float depth = 1, SKColor? night = null) =>
        Unnamed("Lamplight").With(Shade(DarknessOverlay.AroundLamp(Picture.Mood, night))).With(new Lamplight { Bearer = bearer.CharacterName, Depth = depth });

    static SpriteRenderer Shade(SKImage overlay) => new() { Sprite = new(overlay, Sprite.Unit / DarknessOverlay.Coarse), SortingLayer = SortingLayers.Front };
}
