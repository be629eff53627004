using System.Numerics;
using SkiaSharp;

namespace Lantern.Tests;

/// <summary>Whether a player would see the thing that the robot is about to tap.</summary>
static class Visibility
{
    const float Opaque = .95f;

    /// <summary>Why it is not seen; none if it is. A spot without a picture of its own lies on the room's.</summary>
    public static string? Fault(SceneObject thing)
    {
        var pictures = PicturesOf(thing);
        if (pictures.Length > 0 && !pictures.Any(picture => IsDrawn(picture) || IsReplaced(picture)))
            return "it can be touched, but not seen";
        if (GameManager.Instance.GameUI.FaderColor.A > Opaque)
            return "the screen is faded out";
        var middle = thing.Get<Collider>()!.Bounds.Center;
        var liesBelowSheets =
            pictures.Length > 0 && pictures.All(picture => picture is not ({ Sprite.Prop.CoversPeople: true } or { SortingLayer: SortingLayers.UI }));
        var cover = World.Current.FindAll<SpriteRenderer>().FirstOrDefault(other => IsDarknessAt(other, middle) || liesBelowSheets && IsBlackSheet(other));
        return cover == null ? null : $"it is in the dark, under {cover.Object}";
    }

    /// <summary>Where it is dark, only what is near him can be used.</summary>
    public static bool IsOutOfReach(SceneObject thing) =>
        GameManager.Instance.Logic.NearInteractionEnabled && thing.Get<Usable>() is { } use && !GameManager.Instance.Input.CurrentFilter.ApplyFilter(use);

    public static bool IsDrawn(SpriteRenderer? picture) => picture is { IsLive: true, Color.A: > 0 };

    static SpriteRenderer[] PicturesOf(SceneObject thing) =>
        [
            .. thing.GetAllBelow<SpriteRenderer>(),
            .. World
                .Current.FindAll<HighlightOutline>()
                .Where(outline => outline.Uses.Any(use => use.Object == thing))
                .Select(outline => outline.Get<SpriteRenderer>())
                .OfType<SpriteRenderer>(),
        ];

    /// <summary>Another of about its size is shown in its place: the open window for the shut one.</summary>
    static bool IsReplaced(SpriteRenderer picture) =>
        World
            .Current.FindAll<SpriteRenderer>()
            .Any(other =>
                IsDrawn(other)
                && other.Object.GetAbove<Character>() == null
                && Vector2.Distance(other.Bounds.Min, picture.Bounds.Min) + Vector2.Distance(other.Bounds.Max, picture.Bounds.Max)
                    < picture.Bounds.Size.Length()
            );

    static bool IsDarknessAt(SpriteRenderer shade, Vector2 point)
    {
        if (shade is not { IsLive: true, Color.A: > Opaque, SortingLayer: SortingLayers.Front, Sprite.Image: { } image } || shade.Get<Lamplight>() != null)
            return false;
        var part = (point - shade.Bounds.Min) / shade.Bounds.Size;
        if (part is not { X: >= 0 and < 1, Y: > 0 and <= 1 })
            return false;
        using var pixels = SKBitmap.FromImage(image);
        return pixels.GetPixel((int)(part.X * image.Width), (int)((1 - part.Y) * image.Height)).Alpha > Opaque * byte.MaxValue;
    }

    /// <summary>One plain box or colour before everything, larger than the view.</summary>
    static bool IsBlackSheet(SpriteRenderer sheet) =>
        sheet
            is { IsLive: true, Color.A: > Opaque }
                and ({ Sprite.Prop: { CoversPeople: true, Cut.Scraps.Count: 1 } } or { SortingLayer: SortingLayers.UI, Sprite.Image: not null })
        && sheet.Bounds.Size * Sprite.Unit is { X: > View.Width, Y: > View.Height };
}
