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
        Look();
        var at = View.Flip(point);
        for (var i = seen.Count - 1; i >= 0; i--)
        {
            if (seen[i].TakesPointerAt(at))
                return seen[i].Graphic.Object;
        }
        return null;
    }

    internal void Add(Canvas canvas) => canvases.Add(canvas);

    internal void Remove(Canvas canvas) => canvases.Remove(canvas);

    /// <inheritdoc cref="Canvas.At"/>
    internal SceneObject[] At(Vector2 point, Canvas canvas)
    {
        Look();
        var at = View.Flip(point);
        return [.. seen.Where(one => one.Within.Canvas == canvas && one.TakesPointerAt(at)).Reverse().Select(one => one.Graphic.Object)];
    }

    /// <summary>On the screen, y down.</summary>
    internal static SKRect PlaceOf(Rectangle rectangle) => SpotOf(rectangle.Object).Place(rectangle.Size, rectangle.Pivot);

    static ScreenPlacement SpotOf(SceneObject thing) =>
        thing.Parent == null || thing.Get<Canvas>() is { IsWithinAnother: false } ? ScreenPlacement.Middle : SpotOf(thing.Parent).Of(thing);

    void Look()
    {
        seen.Clear();
        foreach (var canvas in canvases)
        {
            if (!canvas.IsWithinAnother)
                Look(canvas.Object, ScreenPlacement.Middle, new(canvas, 1, 1, true, null));
        }
        seen.Sort(InheritedUiState.Compare);
    }

    void Look(SceneObject thing, ScreenPlacement spot, Surroundings within)
    {
        var rectangle = thing.Get<Rectangle>();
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
        if (within is { Alpha: 0, Blocks: false })
            return;
        foreach (var behaviour in thing.Behaviours)
        {
            if (behaviour is Graphic { IsLive: true } graphic)
                seen.Add(new(graphic, spot.Place(rectangle?.Size ?? graphic.OwnSize, rectangle?.Pivot ?? new(.5f)), spot, within, seen.Count));
        }
        if (rectangle != null && thing.Get<ScrollView>() is { Enabled: true })
        {
            var place = spot.Place(rectangle.Size, rectangle.Pivot);
            within = within with { Clip = within.Clip is { } clip ? SKRect.Intersect(clip, place) : place };
        }
        foreach (var child in thing.Children)
        {
            if (child.Active)
                Look(child, spot.Of(child), within);
        }
    }
}
