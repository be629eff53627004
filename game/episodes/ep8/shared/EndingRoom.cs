namespace Lantern.Rooms;

/// <summary>The plan of an ending: plates that lie on one another, the first on top, and a label below them.</summary>
public abstract class EndingRoom : LastRoom
{
    protected ObjectBuilder Typewriter()
    {
        var label = ScreenText("ending_text", 960, 940, 1640, 220, 44).NotSaved();
        var typed = new LetterByLetterText { text = label.Object.Get<Label>()!, DefaultInterval = .03f };
        typed.text.Alignment = TextAnchor.UpperLeft;
        return label.With(typed).With(new LocalizeLetterByLetterText { letterByLetterTextBehavior = typed });
    }
}
