using System.Numerics;

namespace Lantern.Rooms;

// Black cards that fill the view wherever the camera is.
public abstract partial class RoomScene
{
    /// <summary>The emblem over the chapter's two lines. It starts shown; graphs write the lines with ShowChapterTitle.</summary>
    /// <param name="emblem">Up to 400 high, standing on its 0,0.</param>
    protected ObjectBuilder ChapterCard(string name, Cut emblem)
    {
        ViewText(960, 640, 42, "FT_CHAPTER_TITLE").NotSaved();
        ViewText(960, 750, 110, "FT_CHAPTER_SUBTITLE").NotSaved().Object.Get<FloatingText>()!.Width = 1700;
        return Card(name, emblem.Raised(-10));
    }

    /// <summary>The game's title on a card of its own, hidden until a graph shows it.</summary>
    protected ObjectBuilder LogoCard() => Card("QEV-logo", Emblems.Logo()).NotSaved().Hidden();

    /// <param name="picture">Its 0,0 lies in the middle of the view.</param>
    protected ObjectBuilder Card(string name, Cut picture)
    {
        var sheet = new Cut().Tone(-1).Box(-Scene.View / 2f - 20, -Scene.Height / 2f - 20, Scene.View + 40, Scene.Height + 40).Put(picture);
        var card = Hang(Scene.View / 2f, Scene.Height / 2f, sheet, name).Tone(0).FixedToCamera().OverAll();
        card.Prop!.Edge = 0;
        return card;
    }

    /// <summary>A picture that a graph lets be seen while the screen is dark, by one of its states. Until then it is not there.</summary>
    /// <param name="picture">Its 0,0 lies in the middle of the room's first view; it scrolls with the room.</param>
    /// <param name="black">As black as the dark itself: it is seen only before another.</param>
    protected ObjectBuilder OverTheDark(string name, Cut picture, bool black = false)
    {
        var (bounds, middle) = (picture.Bounds(), new Vector2(Scene.View, Scene.Height) / 2);
        var image = new Image
        {
            Sprite = new(picture),
            Color = (black ? Color.Black : Color.White) with { A = 0 },
            TakesPointer = false,
        };
        var over = Add("", middle.X, middle.Y).With(new Canvas { Order = UiLayers.RoomTexts });
        var shown = Add(name, middle.X + bounds.MidX, middle.Y - bounds.MidY).With(new Rectangle { Size = new(bounds.Width, bounds.Height) }).With(image);
        shown.Object.SetParent(over);
        return shown;
    }

    /// <inheritdoc cref="OverTheDark"/>
    protected ObjectBuilder FlameInTheDark(string name = "") =>
        OverTheDark(name, new Cut().Flame.Shape("0,-26 ~17,0 0,46 ~-17,0").Pale.Shape("0,-18 ~8,-2 0,24 ~-8,-2"));

    /// <summary>A text that keeps its place in the view.</summary>
    protected ObjectBuilder ViewText(float x, float y, int size, string name = "")
    {
        var text = Text(x, y, size, name);
        text.Object.SetParent(CameraObject);
        return text;
    }
}
