/*
 * Switches a picture between the base class's two layers.
 */
namespace Lantern;

public sealed class SpriteSortForCharacter : SortForCharacter
{
    public SpriteRenderer? Sprite { get; set; }
    public int sortingOrder { get; set; } = 1;

    protected override void Sort(string layer)
    {
        // The order is written only along with a new layer; until then it stays untouched.
        if (Sprite.OrNull() is { } sprite && sprite.SortingLayer != layer)
            (sprite.SortingLayer, sprite.SortingOrder) = (layer, sortingOrder);
    }
}
