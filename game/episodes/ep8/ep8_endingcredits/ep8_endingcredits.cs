namespace Lantern.Rooms;

/// <summary>The company of all the plays rolls by, in the dark.</summary>
public sealed class ep8_endingcredits : LastRoom
{
    const float RollHeight = 3600;

    protected override void Build()
    {
        Mood = Moods.Black;
        var panel = ScreenText("panel", 960, 540, Scene.View, Scene.Height).NotSaved();
        var roll = ScreenText("roll", 960, 0, 1400, RollHeight, 44).NotSaved();
        var sheet = roll.Object.Get<Rectangle>()!;
        sheet.Pivot = new(.5f, 1);
        roll.Object.SetParent(panel);
        panel.With(new ScrollView { Content = sheet }).With(new CreditsStaffAnimation());

        Runs(
            new RollTexts_Component(),
            new ep8_room_endingcredits_Component
            {
                CreditsPanel = panel,
                VellmoorContent = LastWord("VellmoorContent", roll),
                QuillhartContent = LastWord("QuillhartContent", roll),
            }
        );
    }

    /// <summary>In the middle of the view when the roll has come to rest.</summary>
    ObjectBuilder LastWord(string name, ObjectBuilder roll)
    {
        var words = ScreenText(name, 960, RollHeight - Scene.Height / 2f, 1400, 200, 44).NotSaved();
        words.Object.SetParent(roll);
        return words;
    }
}
