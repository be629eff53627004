/*
 * Checks a text that floats at an object: how long it shows, whom it tells, and where its two
 * labels lie on the picture. The constructor loads a camera and an object named bell that carries
 * the text, and the labels are found under that name with _normal and _shadow added. Time passes
 * through World.Current.Run, and a single Frame is enough for a change of place or zoom to take
 * effect.
 */
using System.Numerics;

namespace Lantern.Tests;

public sealed class FloatingTextTests
{
    /// <summary>
    /// With Autohide the seconds given to Show count; the callback is told when they are over.
    /// </summary>
    readonly FloatingText text = new() { Autohide = true };
    int told;

    public FloatingTextTests()
    {
        TestWorld.Open();
        var bell = new SceneObject("bell") { Position = new(1, 2, 0) };
        var eye = new SceneObject("eye");
        eye.Add(new Camera());
        bell.Add(text);
        World.Current.Load(eye, bell);
        World.Current.Frame();
    }

    static Label Find(string name) => World.Current.Find(name)!.Get<Label>()!;

    [Fact]
    public void It_hides_itself_when_its_time_has_run_out_and_tells_once()
    {
        text.Show("RING", 2, () => told++);
        World.Current.Run(1.9f);
        Assert.Equal((true, 0, 1), (text.Visible, told, Find("bell_normal").Alpha));
        // a second text begins anew, and the first is nobody's business any more
        text.Show("RING", 2, () => told += 10);
        // 3.8 seconds after the first Show its two seconds are long past, yet the text stands,
        // because the second Show began the count again.
        World.Current.Run(1.9f);
        Assert.True(text.Visible);
        World.Current.Run(1);
        // 10 and not 11: the replaced callback was dropped, not merely delayed.
        Assert.Equal((false, 10, 0), (text.Visible, told, Find("bell_normal").Alpha));

        text.Show("RING", 1, () => told++);
        text.Hide();
        World.Current.Run(2);
        // Hiding by hand drops the callback too, even after its second has passed.
        Assert.Equal(10, told);
    }

    [Fact]
    public void Who_mutters_is_not_read_while_others_talk()
    {
        // 99 seconds, so that it cannot vanish because its time is up.
        text.Show("RING", 99, null);
        GameManager.Instance.GameUI.ShowDialog();
        GameManager.Instance.GameUI.ShowDialogPhrase("RING", "");
        World.Current.Run(.5f);
        Assert.Equal(0, Find("bell_normal").Alpha);
        GameManager.Instance.GameUI.HideDialog();
        World.Current.Run(.5f);
        Assert.Equal(1, Find("bell_normal").Alpha);
    }

    [Fact]
    public void Its_shadow_lies_some_pixels_aside_however_near_one_looks()
    {
        text.Show("RING", 9, null);
        // Halving the view or more changes the distance in the world, but on the screen it must
        // remain 3 pixels right and 3 down.
        foreach (var height in new[] { 5f, 2 })
        {
            Camera.Main!.HalfHeight = height;
            World.Current.Frame();
            var aside = Screen(Find("bell_shadow")) - Screen(Find("bell_normal"));
            Assert.InRange(Vector2.Distance(aside, new(3, -3)), 0, .01f);
        }

        static Vector2 Screen(Label label) => Camera.Main!.WorldToScreen(label.Object.Position);
    }

    [Fact]
    public void The_edge_of_the_picture_cuts_no_line()
    {
        text.Show("RING", 99, null);
        var edge = Camera.Main!.HalfHeight * Camera.Main.Aspect;
        var half = Find("bell_normal").PreferredWidth / Sprite.Unit / 2;
        // A tenth inside the edge, the label is pushed in until all of it fits; a tenth outside,
        // all of it lies beyond the edge. No place may leave it half cut.
        foreach (var (place, seen) in new[] { (0f, true), (edge - .1f, true), (-edge + .1f, true), (edge + .1f, false), (-edge - .1f, false) })
        {
            text.Object.Position = new(place, 0, 0);
            World.Current.Frame();
            var at = MathF.Abs(Find("bell_normal").Object.Position.X);
            Assert.True(seen ? at + half <= edge : at - half >= edge, $"{place}: {at}");
        }
    }

    [Fact]
    public void It_goes_with_its_object()
    {
        World.Current.DestroyNow(text.Object);
        World.Current.Frame();
        Assert.Null(World.Current.Find("bell_normal"));
        Assert.Null(World.Current.Find("bell_shadow"));
    }
}
