namespace Lantern.Rooms;

/// <summary>The plan of an ending: plates that lie on one another, the first on top, and a label below them.</summary>
public abstract class EndingRoom : LastRoom
{
    const int Strip = 810;

    /// <summary>It fades away as one thing, and uncovers the plate that was written before it.</summary>
    protected void Plate(string name, Mood mood, Action paint) => PictureGroup(name, () => LastPlate(mood, paint), new(0, 0, Scene.View, Strip)).NotSaved();

    /// <summary>What is left when all plates have gone.</summary>
    protected void LastPlate(Mood mood, Action paint) => Inset(960, Strip / 2f, 0, $"0,0 1920,0 1920,{Strip} 0,{Strip}", () =>
        {
            Mood = mood;
            paint();
        });

    protected void Darken()
    {
        Mood = Moods.Black;
        Glare = 0;
        Haze = 0;
        Mass(0, "-9,-9 1930,-9 1930,1090 -9,1090");
    }

    protected ObjectBuilder Typewriter()
    {
        var label = ScreenText("ending_text", 960, 960, 1640, 200, 44).NotSaved();
        var typed = new LetterByLetterText { text = label.Object.Get<Label>()!, DefaultInterval = .03f };
        typed.text.Alignment = TextAnchor.UpperLeft;
        return label.With(typed).With(new LocalizeLetterByLetterText { letterByLetterTextBehavior = typed });
    }
}
