/*
 * Checks that a cache of baked looks drops the oldest of many large ones as the picture number
 * moves on, but keeps those still in use.
 */
using Lantern.Art;

namespace Lantern.Tests;

public sealed class LateShotsTests
{
    [Theory]
    [InlineData(100, true)]
    [InlineData(0, false)]
    public void Of_many_large_looks_the_oldest_go_unless_they_are_still_seen(int picturesBetween, bool goes)
    {
        using var room = SceneBaker.Bake(new(), 108);
        using var late = new LateShots(room);
        Prop[] sets = [.. Enumerable.Range(0, 6).Select(_ => new Prop(new Cut().Box(0, 0, Scene.View, Scene.Height), 0, Scene.Height))];
        Shot[] shots = [.. sets.Select((set, i) => late.Find(set, i * picturesBetween))];
        // A handle of 0 means the picture was disposed of. With 100 between, the first look was
        // last sought 500 pictures ago; with 0, all belong to the same picture and stay.
        Assert.Equal(goes, shots[0].Plain.Picture.Handle == 0);
        Assert.Same(shots[^2], late.Find(sets[^2], 6 * picturesBetween));
        // A look that was dropped is made anew when it is sought again.
        Assert.NotEqual(0, late.Find(sets[0], 6 * picturesBetween).Plain.Picture.Handle);
    }
}
