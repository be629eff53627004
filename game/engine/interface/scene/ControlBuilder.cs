using System.Numerics;
using SkiaSharp;

namespace Lantern;

/// <summary>
/// A control while the interface is written. What is said after it goes to it. Places are pixels of a picture 1920 × 1080, from its upper
/// left, whatever the control lies in.
/// </summary>
sealed class ControlBuilder
{
    /// <summary>Texts are told in this size, and follow the one that the player has chosen.</summary>
    public const int Running = 46;

    readonly SKRect place;

    public ControlBuilder(string name, SKRect place)
    {
        this.place = place;
        Object = new(name);
        Object.Add(new Rectangle { Size = new(place.Width, place.Height) });
    }

    public SceneObject Object { get; }

    public static implicit operator SceneObject(ControlBuilder control) => control.Object;

    public T Get<T>()
        where T : Behaviour => Object.Get<T>() ?? throw new InvalidOperationException($"{Object} has no {typeof(T).Name}");

    /// <summary>Another one that lies in this, over those before it.</summary>
    public ControlBuilder Add(string name, float x, float y, float width, float height)
    {
        var control = new ControlBuilder(name, SKRect.Create(x, y, width, height));
        control.Object.SetParent(Object, keepsPlace: false);
        control.Object.Get<Rectangle>()!.At = new(control.place.MidX - place.MidX, place.MidY - control.place.MidY);
        return control;
    }

    /// <summary>Just as large.</summary>
    public ControlBuilder Add(string name) => Add(name, place.Left, place.Top, place.Width, place.Height);

    public ControlBuilder With(Behaviour behaviour)
    {
        Object.Add(behaviour);
        return this;
    }

    /// <summary>It is scaled, turned and placed by the middle of its lower edge.</summary>
    public ControlBuilder OnFoot()
    {
        var box = Get<Rectangle>();
        (box.Pivot, box.At) = (new(.5f, 0), box.At - new Vector2(0, place.Height / 2));
        return this;
    }

    /// <summary>As high as that, from its upper edge down: what a scroll view shows.</summary>
    public ControlBuilder Hanging(float height)
    {
        (Get<Rectangle>().Size, Get<Rectangle>().Pivot) = (new(place.Width, height), new(.5f, 1));
        return this;
    }

    /// <summary>Fades and is used as a whole.</summary>
    public ControlBuilder Group() => With(new CanvasGroup());

    /// <summary>Lies on a height of its own.</summary>
    public ControlBuilder On(int height) => With(new Canvas { Order = height });

    public ControlBuilder Picture(Action<SKCanvas, SKSize> draw, float margin = 0, bool takesPointer = false) =>
        With(new Image { Painting = new(draw, margin), TakesPointer = takesPointer });

    /// <summary>A ground without sharp edges. It goes a little beyond its place, which may end between two pixels.</summary>
    public ControlBuilder Shade(Action<SKCanvas, SKSize> draw, float margin = 8, bool takesPointer = false) =>
        With(new Image { Painting = new(draw, margin, Blur: 8), TakesPointer = takesPointer });

    public ControlBuilder Fill(Color colour, bool takesPointer = false) => With(new Image { Color = colour, TakesPointer = takesPointer });

    public ControlBuilder Text(TextAnchor alignment = TextAnchor.Middle, float size = Running, Color? colour = null, string text = "")
    {
        With(
            new Label
            {
                Text = text,
                Size = (int)size,
                Alignment = alignment,
                Shrinks = true,
                Color = colour ?? UiColors.Cream,
                TakesPointer = false,
            }
        );
        return With(new FontSwitcher { fontScale = (size + .01f) / Running, DyslexicLineSpacing = .9f });
    }

    /// <summary>In cut capitals.</summary>
    public Label Heading(float size)
    {
        Text(size: size).Get<FontSwitcher>().OwnFont = Fonts.Paper;
        return Get<Label>();
    }

    /// <summary>What a button says. A thread runs out under it when the pointer comes.</summary>
    public Label Caption(TextAnchor alignment = TextAnchor.Middle, float size = Running, Color? colour = null, float indent = 0)
    {
        Get<Button>().Normal = .9f;
        var text = Add("text", place.Left + indent, place.Top, place.Width - indent, place.Height).Text(alignment, size, colour);
        text.Add("thread", place.Left, place.MidY + size * .56f, 0, 3)
            .Fill(UiColors.Lit.Colour())
            .With(new Underline { Button = Get<Button>(), Text = text.Get<Label>() });
        return text.Get<Label>();
    }

    /// <summary>Takes the pointer on all of its place, though nothing need be seen there.</summary>
    public ControlBuilder Button(Action click) => With(new Image { Color = UiColors.None }).With(new Button { Click = click }).With(new MouseCursorBehavior());
}
