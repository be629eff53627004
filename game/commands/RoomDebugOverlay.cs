using Lantern.Rooms;
using SkiaSharp;

namespace Lantern.Commands;

/// <summary>
/// What is invisible in a room: the walk map white, hot spots yellow, doors blue, people to talk to green, targets for items orange,
/// areas violet, places red. What starts hidden is dashed.
/// </summary>
static class RoomDebugOverlay
{
    static readonly SKFont font = new(SKTypeface.Default, 15);
    static readonly SKFont large = new(Png.Letters, 32);

    public static void Draw(SKCanvas canvas, RoomScene room)
    {
        using var floor = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(50) };
        using var dashes = SKPathEffect.CreateDash([9, 7], 0);
        using var line = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 2.5f,
            Color = SKColors.White,
        };
        canvas.DrawPath(room.Map, floor);
        canvas.DrawPath(room.Map, line);
        var labels = new List<SKRect>();
        foreach (var thing in room.Things.Where(thing => thing.Outline != null || IsPlace(thing)))
        {
            line.Color = ColorOf(thing);
            line.PathEffect = thing.StartsOn ? null : dashes;
            var at = DrawMark(canvas, thing, line);
            if (thing.Object.Name != "")
                DrawLabel(canvas, thing.Object.Name, at, line.Color, labels, room.Picture.Width);
        }
        foreach (var thing in room.Things)
        {
            if (thing.Object.Get<DrawCircleGizmoHelper>() is { } circle)
                canvas.DrawCircle(thing.X, thing.Y, circle.radius * Sprite.Unit, line);
        }
    }

    static bool IsPlace(ObjectBuilder thing) =>
        thing is { Prop: null, X: > 0 } && thing.Object.Behaviours.All(behaviour => behaviour is IndexableItem or ObjectDeactivable or SpawnPoint);

    static SKColor ColorOf(ObjectBuilder thing) =>
        thing.Object.Get<Usable>() switch
        {
            InteractiveObject => SKColors.Yellow,
            Door => new(90, 190, 255),
            DialogActor => new(120, 255, 120),
            CombinableObject => SKColors.Orange,
            _ => thing.Outline == null ? new(255, 90, 80) : SKColors.Violet,
        };

    /// <summary>Returns where its name belongs.</summary>
    static SKPoint DrawMark(SKCanvas canvas, ObjectBuilder thing, SKPaint line)
    {
        if (thing.Outline is not { } outline)
        {
            canvas.DrawCircle(thing.X, thing.Y, 6, line);
            return new(thing.X, thing.Y + 10);
        }
        using var path = Geometry.Path(outline);
        canvas.DrawPath(path, line);
        var bounds = path.Bounds;
        if (thing.Rally is { } rally)
            canvas.DrawLine(bounds.MidX, bounds.MidY, rally.X, rally.Y, line);
        return new(bounds.MidX, bounds.Top + 4);
    }

    static void DrawLabel(SKCanvas canvas, string text, SKPoint at, SKColor color, List<SKRect> labels, int end)
    {
        var width = font.MeasureText(text) + 8;
        var left = Math.Clamp(at.X - width / 2, 4, end - width - 4);
        var box = new SKRect(left, at.Y, left + width, at.Y + 20);
        while (labels.Exists(label => label.IntersectsWith(box)))
            box.Offset(0, 21);
        labels.Add(box);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(190) };
        canvas.DrawRect(box, paint);
        paint.Color = color;
        canvas.DrawText(text, box.Left + 4, box.Top + 15, SKTextAlign.Left, font, paint);
    }
}
