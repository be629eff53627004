/*
 * Steps a carried item through a range of picture indexes by time. In sets the range and starts
 * it, Update counts the time down and shows the next picture, and Stop ends it.
 */
namespace Lantern.Graphs;

/// <summary>Shows an item's pictures in turn until it is stopped.</summary>
[Palette("_QEV/Inventory", "INV0 Inventory Texture Animation")]
public sealed class Act_InventoryTextureAnim : GraphLogic, IPolled
{
    InventoryItem? item;
    int first;
    int last;
    int next;
    float frameTime;
    float left;
    bool finished = true;

    public bool Out => true;

    public void In(string ItemId, int TextureIndexStart, int TextureIndexEnd, float FrameTime)
    {
        (first, last, next) = (TextureIndexStart, TextureIndexEnd, TextureIndexStart);
        (frameTime, left) = (FrameTime, FrameTime);
        item = GameManager.Instance.Inventory.GetItemFromInventory(ItemId);
        if (item != null)
            finished = false;
    }

    /// <summary>The first picture comes back, whatever is given.</summary>
    public void Stop(string ItemId = "", int TextureIndexStart = 0, int TextureIndexEnd = 0, float FrameTime = 0)
    {
        finished = true;
        // Index 0 is shown here, not the start of the range that was playing.
        item.OrNull()?.SetInventoryTextureIndex(0);
    }

    public void Update()
    {
        // The time runs down only while the animation is on, and the first picture too waits until
        // a whole frame time has passed.
        if (finished || (left -= World.Current.Step) >= 0)
            return;
        item.OrNull()?.SetInventoryTextureIndex(next);
        // A range of 2 to 4 shows 2, 3, 4, 2 and so on; an end at or below the start repeats the
        // start alone.
        next = next < last ? next + 1 : first;
        left = frameTime;
    }
}
