/*
 * Walks the scene below each outermost canvas and lists its graphics from back to front, to paint
 * them or to find what the pointer meets. Paint, Top and At each begin with Look, which refills
 * the one shared list, so its content holds only until the next of these calls. On the way down,
 * Surroundings gathers fade, light, pointer blocking and clipping from the objects above. Canvases
 * add and remove themselves as they are enabled and disabled.
 */
using System.Numerics;
using SkiaSharp;

namespace Lantern.Platform;

/// <summary>All canvases: what is seen of them, and what lies under a point.</summary>
public sealed class Interface
{
    readonly List<Canvas> canvases = [];
    readonly List<InheritedUiState> seen = [];
    readonly ControlCanvas sketch = new();

    /// <summary>Texts and pictures are made when they are first seen, and anew when they have changed.</summary>
    public void Paint(IPainter painter)
    {
        Look();
        sketch.Begin(painter);
        foreach (var one in seen)
        {
            if (one.Tint.A <= 0)
                continue;
            sketch.Begin(one);
            try
            {
                one.Graphic.Draw(sketch);
            }
            catch (Exception exception)
            {
                one.Graphic.FailsToBeSeen(exception);
            }
        }
        World.Current.Overlay.Draw(sketch);
        sketch.End();
    }

    /// <summary>What takes the pointer at a point of the screen, which counts from its lower left.</summary>
    public SceneObject? Top(Vector2 point)
    {
        Look(View.Flip(point));
        return seen.Count == 0 ? null : seen[^1].Graphic.Object;
    }

    internal void Add(Canvas canvas) => canvases.Add(canvas);

    internal void Remove(Canvas canvas) => canvases.Remove(canvas);

    /// <inheritdoc cref="Canvas.At"/>
    internal SceneObject[] At(Vector2 point, Canvas canvas)
    {
        Look(View.Flip(point));
        // The list runs from back to front, so it is turned round. Graphics of a nested canvas
        // carry that canvas and are left out.
        return [.. seen.Where(one => one.Within.Canvas == canvas).Reverse().Select(one => one.Graphic.Object)];
    }

    /// <summary>On the screen, y down.</summary>
    internal static SKRect PlaceOf(Rectangle rectangle) => SpotOf(rectangle.Object).Place(rectangle.Size, rectangle.Pivot);

    static ScreenPlacement SpotOf(SceneObject thing) =>
        thing.Parent == null || thing.Get<Canvas>() is { IsWithinAnother: false } ? ScreenPlacement.Middle : SpotOf(thing.Parent).Of(thing);

    /// <param name="pointer">With it, only what takes the pointer there is listed: this is asked in every frame.</param>
    void Look(SKPoint? pointer = null)
    {
        seen.Clear();
        foreach (var canvas in canvases)
        {
            // A nested canvas is reached by the walk from the outer one; starting from it too
            // would list its graphics twice.
            if (!canvas.IsWithinAnother)
                Look(canvas.Object, ScreenPlacement.Middle, new(canvas, 1, 1, true, null), pointer);
        }
        seen.Sort(InheritedUiState.Compare);
    }

    void Look(SceneObject thing, ScreenPlacement spot, Surroundings within, SKPoint? pointer)
    {
        var rectangle = thing.Get<Rectangle>();
        // These are read before any graphic is listed, so their order on the object doesn't matter
        // to it. A group of .5 within one of .5 leaves an alpha of .25.
        foreach (var behaviour in thing.Behaviours)
        {
            if (behaviour is Canvas canvas)
            {
                if (!canvas.Enabled)
                    return;
                within = within with { Canvas = canvas };
            }
            else if (behaviour is CanvasGroup { Enabled: true } group)
                within = within with { Alpha = within.Alpha * group.Alpha, Blocks = within.Blocks && group.BlocksPointer };
            else if (behaviour is Button button)
                within = within with { Light = within.Light * button.Light };
        }
        // Further down, Blocks can't become true again, nor an alpha of 0 rise. What is invisible
        // but blocks is still walked, as it takes the pointer.
        if (!within.Blocks && (within.Alpha == 0 || pointer != null))
            return;
        foreach (var behaviour in thing.Behaviours)
        {
            if (behaviour is not Graphic { IsLive: true } graphic || pointer != null && !graphic.TakesPointer)
                continue;
            // The count so far becomes its Turn, which keeps the scene's order among equal canvas
            // orders, as List.Sort isn't stable.
            var one = new InheritedUiState(graphic, spot.Place(rectangle?.Size ?? graphic.OwnSize, rectangle?.Pivot ?? new(.5f)), spot, within, seen.Count);
            if (pointer is not { } at || one.TakesPointerAt(at))
                seen.Add(one);
        }
        // Comes after the object's own graphics, so the window cuts only what lies below it.
        if (rectangle != null && thing.Get<ScrollView>() is { Enabled: true })
        {
            var place = spot.Place(rectangle.Size, rectangle.Pivot);
            within = within with { Clip = within.Clip is { } clip ? SKRect.Intersect(clip, place) : place };
        }
        foreach (var child in thing.Children)
        {
            if (child.Active)
                Look(child, spot.Of(child), within, pointer);
        }
    }
}
