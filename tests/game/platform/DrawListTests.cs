/*
 * Checks how little is drawn: which places of the screen have changed between two lists of
 * commands, which parts of a picture hold anything, and what happens to a picture that cannot be
 * made. The first two work on plain pictures of 200 by 100 pixels without a scene; the last loads
 * a stage and takes a DrawList from it.
 */
using SkiaSharp;

namespace Lantern.Tests;

/// <summary>What is drawn, and what is drawn again.</summary>
public sealed class DrawListTests
{
    const int Width = 200;
    const int Height = 100;

    public DrawListTests() => TestWorld.Clear();

    [Fact]
    public void Each_pixel_that_has_changed_is_drawn_again_once_and_little_else()
    {
        using var dot = Picture(_ => { });
        var changes = new DirtyRegions(Width, Height);
        DrawCommand At(int x, int y) => new(dot, Quad.Of(0, 0, 1, 1), Quad.Of(x, y, x + 20, y + 20), new(0, 0, Width, Height), Color.White);
        changes.Find([At(5, 5), At(100, 40), At(190, 90)]);
        // The same list a second time must leave nothing to draw. The first call only sets what
        // later ones are compared with.
        changes.Find([At(5, 5), At(100, 40), At(190, 90)]);
        Assert.False(changes.Any);

        // One square moves from (5, 5) to (15, 20) and the last one vanishes. The pixel (20, 22)
        // lies in both the old and the new place and may still be covered only once; (199, 99)
        // belongs to what vanished, and (110, 50) to what stayed.
        changes.Find([At(15, 20), At(100, 40)]);
        foreach (var (x, y, times) in new[] { (5, 5, 1), (20, 22, 1), (34, 39, 1), (199, 99, 1), (110, 50, 0) })
            Assert.Equal(times, changes.Places.Count(place => place.Contains(x, y)));
    }

    [Fact]
    public void Only_what_is_empty_of_a_picture_is_left_out()
    {
        // An alpha of 1 out of 255 is the faintest ink there is, and it must still count as seen.
        using var ink = new SKPaint { Color = new(0, 0, 0, 1) };
        (int X, int Y)[] dots = [(0, 0), (31, 47), (33, 47), (120, 47), (199, 99)];
        using var picture = Picture(canvas => Array.ForEach(dots, dot => canvas.DrawRect(dot.X, dot.Y, 1, 1, ink)));
        var parts = DirtyTiles.SeenOf(picture);
        // Exactly one part may hold each dot, as overlapping parts would draw faint pixels twice.
        Assert.All(dots, dot => Assert.Single(parts, part => part.Contains(dot.X, dot.Y)));
        Assert.Contains(parts, part => part.Contains(31, 48));
        Assert.DoesNotContain(parts, part => part.Contains(80, 47));
    }

    [Fact]
    public void A_picture_that_cannot_be_made_is_told_of_once_and_the_rest_is_seen()
    {
        using var whole = Picture(_ => { });
        var stage = new SceneObject("stage");
        stage.Add<Camera>();
        stage.Add(new SpriteRenderer { Sprite = new(() => throw new InvalidOperationException("planted")) });
        stage.Add(new SpriteRenderer { Sprite = new(whole) });
        World.Current.Load(stage);
        using var baker = new TextureBaker();
        var drawList = new DrawList(baker);
        drawList.Take(World.Current, Width, Height);
        // Taken twice, because the failure must be told of only the first time.
        drawList.Take(World.Current, Width, Height);
        Assert.Contains("stage/SpriteRenderer is missing", Assert.Single(TestWorld.Errors));
        Assert.Contains(drawList.Commands, print => print.Picture == whole);
    }

    /// <summary>
    /// The snapshot outlives its surface, so the caller has to dispose of it.
    /// </summary>
    static SKImage Picture(Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        draw(surface.Canvas);
        return surface.Snapshot();
    }
}
