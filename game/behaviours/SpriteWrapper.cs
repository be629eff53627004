namespace Lantern;

/// <summary>A picture for the whole screen, held by a thing of the room or by an item.</summary>
public sealed class SpriteWrapper : Behaviour
{
    public Sprite? Sprite { get; set; }
}
