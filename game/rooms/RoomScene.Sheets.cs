using SkiaSharp;

namespace Lantern.Rooms;

// What covers the whole view.
public abstract partial class RoomScene
{
    const int SheetPixels = 16;

    static readonly SKImage whiteSheet = WhiteSheet();

    /// <summary>A black sheet before everything; graphs lay it on.</summary>
    protected ObjectBuilder Blackout(string name) => Blackout().Called(name).Hidden();

    /// <summary>A black sheet before everything, for an animation to fade.</summary>
    protected ObjectBuilder Blackout() => Sheet("", Color.Black);

    /// <summary>"FlashIn" turns the view white, "FlashOut" and "Flash" clear it from white, "IdleOut" at once.</summary>
    /// <param name="white">The room opens white.</param>
    protected ObjectBuilder Flash(string name = "Flash", bool white = false) =>
        FadingSheet(name, UIManager.White with { A = white ? 1 : 0 }).Fades("FlashIn", .5f, 0, 1).Fades("FlashOut", 1.2f, 1, 0).Fades("Flash", 1.2f, 1, 0);

    /// <summary>Black from the start, with the fades that graphs ask of such a sheet.</summary>
    /// <param name="clear">It is not seen until it fades in.</param>
    protected ObjectBuilder BlackSheet(string name, bool clear = false) =>
        FadingSheet(name, Color.Black with { A = clear ? 0 : 1 })
            .Fades("BlackScreenIn", 1.2f, 0, 1)
            .Fades("BlackScreenOut", 1.5f, 1, 0)
            .Fades("BlackscreenShow", 1.2f, 0, 1)
            .Fades("BlackscreenHide", 1.5f, 1, 0)
            .Fades("BlackscreenShowing", .15f, 0, 1)
            .Fades("BlackscreenHiding", .3f, 1, 0)
            .Fades("BlackscreenBlackIdle", .1f, 1, 1);

    /// <summary>A picture that a graph shows over the whole screen.</summary>
    protected ObjectBuilder FullImage(Cut look, string name = "") => Add(name, 0, 0).With(new SpriteWrapper { Sprite = new(look) });

    ObjectBuilder FadingSheet(string name, Color colour) => Sheet(name, colour).NotSaved().Fades("IdleOut", .1f, 0, 0);

    /// <summary>A few pixels, stretched far beyond the picture.</summary>
    ObjectBuilder Sheet(string name, Color colour)
    {
        var side = 3 * MathF.Max(Picture.Width, Picture.Bounds.Height) / Sprite.Unit;
        var sheet = new SpriteRenderer
        {
            Sprite = new(whiteSheet, SheetPixels / side),
            Color = colour,
            SortingLayer = SortingLayers.UI,
        };
        return Add(name, Picture.Width / 2f, Picture.Bounds.MidY).With(sheet);
    }

    static SKImage WhiteSheet()
    {
        using var surface = SKSurface.Create(new SKImageInfo(SheetPixels, SheetPixels));
        surface.Canvas.Clear(SKColors.White);
        return surface.Snapshot();
    }

    /// <summary>Only where somebody can come in with his bag.</summary>
    void AddCloseUps()
    {
        if (Spawns.Count == 0)
            return;
        foreach (var closeUp in Catalogues.CloseUpsOf(this))
        {
            var picture = new SpriteRenderer
            {
                Sprite = new(closeUp.Draw),
                Color = Color.White with { A = 0 },
                SortingLayer = SortingLayers.UI,
                SortingOrder = -1,
            };
            var card = Add(closeUp.Name, Scene.View / 2f, Scene.Height / 2f).With(picture).HeldUp();
            card.Object.SetParent(CameraObject);
        }
    }
}
