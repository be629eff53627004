using System.Diagnostics.CodeAnalysis;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>LRU cache of images that are made on first use; those in view are never evicted.</summary>
sealed class ImageCache<TKey, TPage>(Func<TPage, SKImage> pictureOf) : IDisposable
    where TKey : notnull
{
    /// <summary>Bytes for each pixel of the screen: as much as would fill half of it.</summary>
    const int Spare = 2;

    readonly Dictionary<TKey, LinkedListNode<Kept>> pages = [];

    /// <summary>What was seen last comes first.</summary>
    readonly LinkedList<Kept> order = [];
    long bytes;
    long seenBytes;
    int turn;

    record struct Kept(TKey Key, TPage Page, int Bytes, int Seen);

    public bool Has(in TKey key, [MaybeNullWhen(false)] out TPage page)
    {
        page = default;
        if (!pages.TryGetValue(key, out var kept))
            return false;
        order.Remove(kept);
        page = See(kept);
        return true;
    }

    public TPage Add(in TKey key, TPage page)
    {
        var kept = pages[key] = new(new(key, page, pictureOf(page).Info.BytesSize, -1));
        bytes += kept.Value.Bytes;
        return See(kept);
    }

    /// <summary>Before each new picture of the screen.</summary>
    public void Turn()
    {
        while (bytes - seenBytes > (long)Spare * Screen.Width * Screen.Height)
            Drop(order.Last!.Value);
        (turn, seenBytes) = (turn + 1, 0);
    }

    public void Dispose()
    {
        while (order.Last is { } last)
            Drop(last.Value);
    }

    TPage See(LinkedListNode<Kept> kept)
    {
        order.AddFirst(kept);
        if (kept.Value.Seen != turn)
            seenBytes += kept.Value.Bytes;
        kept.ValueRef.Seen = turn;
        return kept.Value.Page;
    }

    void Drop(Kept oldest)
    {
        order.RemoveLast();
        pages.Remove(oldest.Key);
        bytes -= oldest.Bytes;
        pictureOf(oldest.Page).Dispose();
    }
}
