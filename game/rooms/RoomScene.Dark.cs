using SkiaSharp;

namespace Lantern.Rooms;

// Rooms that need a light.
public abstract partial class RoomScene
{
    /// <summary>From there to the right end nothing can be seen, until a graph switches it off.</summary>
    protected Thing Darkness(string name, int from)
    {
        var width = Picture.Width + 2 * Gloom.Coarse - from;
        return Add(name, from + width / 2f, Scene.Height / 2f).With(Shade(Gloom.Wall(Picture.Mood, width)));
    }

    /// <summary>While he is in the room it is dim, but for the light that he carries.</summary>
    protected Thing LitBy(Template bearer) =>
        Unnamed("Lamplight").With(Shade(Gloom.AroundLamp(Picture.Mood))).With(new Lamplight { Bearer = bearer.CharacterName });

    static SpriteRenderer Shade(SKImage gloom) => new() { Sprite = new(gloom, Sprite.Unit / Gloom.Coarse), SortingLayer = SortingLayers.Front };
}
