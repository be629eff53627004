/*
 * Checks how the pointer finds controls and colliders, how controls are placed, and how labels and
 * sliders work out their values. Each case gets a canvas and a camera; Put hangs a control of 100
 * by 60 on the canvas, with a Witness that notes what the pointer does to it. Point and Click move
 * the mouse in pixels of the screen and run the frames in which this is noticed. Heard returns the
 * notes and empties the list for the next check.
 */
using System.Numerics;

namespace Lantern.Tests;

/// <summary>Controls under the pointer, and texts in their rectangles. The screen is 1920 × 1080, its middle 960, 540.</summary>
public sealed class ToolkitTests
{
    readonly List<string> heard = [];
    readonly SceneObject canvas = new("canvas");

    public ToolkitTests()
    {
        TestWorld.Clear();
        canvas.Add(new Canvas());
        // The camera stands away from the origin, so that a place of the world mistaken for one of
        // the canvas shows up as an error.
        var eye = new SceneObject("camera") { LocalPosition = new(3, 2, -10) };
        eye.Add(new Camera());
        World.Current.Load(eye, canvas);
    }

    static Mouse Mouse => World.Current.Devices.Mouse;

    [Fact]
    public void A_click_goes_to_the_topmost_control_on_which_it_began_and_ended()
    {
        Put("below", 0, 0);
        var above = Put("above", 60, 0);

        // The lower control reaches from 910 to 1010 and the upper one from 970 to 1070. At 990
        // they overlap, and the one put there last gets everything.
        Click(990, 540);
        Assert.Equal(["above enter", "above down", "above up", "above click"], Heard());

        Mouse.Press();
        World.Current.Frame();
        Point(920, 540);
        Mouse.Release();
        World.Current.Frame();
        // The release goes to the control that was pressed, though the pointer has left it.
        // Neither is clicked, since the press and the release lie on different ones.
        Assert.Equal(["above down", "above exit", "below enter", "above up"], Heard());

        above.Active = false;
        Click(990, 540);
        // No entry is told of, as the pointer has been over the lower one since the move to 920.
        Assert.Equal(["below down", "below up", "below click"], Heard());
    }

    [Fact]
    public void Groups_decide_for_all_below_them_what_can_be_used_and_what_takes_the_pointer()
    {
        var group = new SceneObject("group");
        group.SetParent(canvas, keepsPlace: false);
        var shown = group.Add(new CanvasGroup());
        var pressed = 0;
        var button = Put("button", 0, 0, group).Add(new Button());
        button.Clicked += () => pressed++;

        Click(960, 540);
        // This still lets the pointer reach the button but no longer lets it be pressed, so the
        // count stays at 1.
        shown.Interactable = false;
        Click(960, 540);
        Assert.Equal((1, false), (pressed, button.CanBePressed));

        Heard();
        // Hidden, the group takes no pointer at all: the button hears only that it was left.
        shown.Show(false);
        Click(960, 540);
        Assert.Equal(["button exit"], Heard());
    }

    [Fact]
    public void What_has_a_collider_hears_the_pointer_where_no_control_lies_over_it()
    {
        // The key lies where the camera looks, so in the middle of the screen, and its two units
        // are 216 pixels wide, from 852 to 1068. The control covers 1000 to 1100: at 920 only the
        // key is hit, at 1030 both are, and the control wins.
        var key = new SceneObject("key") { LocalPosition = new(3, 2, 0) };
        key.Add(new BoxCollider { Size = new(2, 2) });
        key.Add(new Witness { Heard = heard });
        World.Current.Load(key);
        Put("control", 90, 0);

        Click(920, 540);
        Click(1030, 540);
        Assert.Equal(["key enter", "key down", "key up", "key click", "key exit", "control enter", "control down", "control up", "control click"], Heard());
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1280, 720)]
    [InlineData(1280, 1024)]
    public void A_control_put_at_a_place_of_the_world_is_seen_there(int width, int height)
    {
        World.Current.Display.Width = width;
        World.Current.Display.Height = height;
        var globe = Put("globe", 0, 0);
        World.Current.Frame();
        // Set after the last frame, so the new place must count at once.
        globe.Position = new(5, 3, 0);

        // two units to the right of what the camera looks at, and one up
        var unit = MathF.Min(width / 1920f, height / 1080f) * 108;
        // The smaller ratio decides the scale. For 1280 by 1024 it is two thirds, so a unit is 72
        // pixels and the place is (784, 584).
        var place = new Vector2(width / 2f + 2 * unit, height / 2f + unit);
        Assert.True(globe.Get<Rectangle>()!.Contains(place));
        Assert.Equal(globe, canvas.Get<Canvas>()!.At(place).Single());
    }

    [Fact]
    public void A_text_needs_the_same_room_whatever_the_screen_and_spaces_at_its_end_need_none()
    {
        var label = Put("text", 0, 0).Add(new Label { Text = "Nobody came to the door " });
        label.Get<Rectangle>()!.Size = new(2000, 0);
        var whole = label.PreferredWidth;
        var line = label.PreferredHeight;
        // One more than the measured width is enough for a single line, though the text ends in a
        // space. One less breaks it into two.
        label.Get<Rectangle>()!.Size = new(whole + 1, 0);
        Assert.Equal(line, label.PreferredHeight);
        label.Get<Rectangle>()!.Size = new(whole - 1, 0);
        Assert.Equal(2 * line, label.PreferredHeight);

        World.Current.Display.Width = 1280;
        // The width of the screen changes, but the text is measured in units of the canvas and
        // breaks as before.
        Assert.Equal(2 * line, label.PreferredHeight);
    }

    [Fact]
    public void A_slider_tells_of_every_new_value_and_keeps_it_in_its_range()
    {
        var slider = Put("slider", 0, 0).Add(new Slider { Maximum = 10, WholeNumbers = true });
        var values = new List<float>();
        slider.ValueChanged += values.Add;
        foreach (var value in (float[])[3.4f, 3, 12, -1])
            slider.Value = value;
        // 3.4 is rounded to 3, and the 3 after it is no change and is not told of. 12 and -1 are
        // brought to the ends of the range.
        Assert.Equal([3, 10, 0], values);

        // its rectangle is a hundred wide
        Point(940, 540);
        // The slider reaches from 910 to 1010, so 940 is three tenths of the way and gives 3 out
        // of 10. Pressing is enough; it need not be dragged.
        Mouse.Press();
        World.Current.Run(.1f);
        Assert.Equal(3, slider.Value);
    }

    /// <summary>
    /// The place is counted from the middle of the parent: an x of 60 puts the control's middle at
    /// 1020. It is set after the parent is, so it holds within that parent.
    /// </summary>
    SceneObject Put(string name, float x, float y, SceneObject? parent = null)
    {
        var thing = new SceneObject(name);
        thing.Add(new Rectangle { Size = new(100, 60) });
        thing.Add(new Image());
        thing.Add(new Witness { Heard = heard });
        thing.SetParent(parent ?? canvas, keepsPlace: false);
        thing.Get<Rectangle>()!.At = new(x, y);
        return thing;
    }

    static void Point(float x, float y)
    {
        Mouse.MoveTo(x, y);
        World.Current.Frame();
    }

    /// <summary>
    /// The press and the release need a frame each, so that both are noticed.
    /// </summary>
    static void Click(float x, float y)
    {
        Mouse.MoveTo(x, y);
        Mouse.Press();
        World.Current.Frame();
        Mouse.Release();
        World.Current.Frame();
    }

    string[] Heard()
    {
        string[] all = [.. heard];
        heard.Clear();
        return all;
    }

    /// <summary>
    /// Notes each pointer event under the name of its object, in a list that all witnesses of a
    /// test share, so that the order between them can be checked.
    /// </summary>
    sealed class Witness : Behaviour
    {
        public List<string> Heard { get; init; } = [];

        protected override void OnPointerEnter() => Heard.Add($"{Object} enter");

        protected override void OnPointerExit() => Heard.Add($"{Object} exit");

        protected override void OnPointerDown() => Heard.Add($"{Object} down");

        protected override void OnPointerUp() => Heard.Add($"{Object} up");

        protected override void OnPointerClick() => Heard.Add($"{Object} click");
    }
}
