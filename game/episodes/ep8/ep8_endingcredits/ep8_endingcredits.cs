namespace Lantern.Rooms;

/// <summary>The company of all the plays rolls by, in the dark.</summary>
public sealed class ep8_endingcredits : LastRoom
{
    const float RollHeight = 4200;

    /// <summary>In the middle of the view when the roll has come to rest.</summary>
    const float AtRest = RollHeight - Scene.Height / 2f;

    protected override void Build()
    {
        Mood = Moods.Black;
        var panel = ScreenText("panel", 960, 540, Scene.View, Scene.Height).NotSaved();
        var roll = ScreenText("roll", 960, 0, 1400, RollHeight, 44).NotSaved();
        var sheet = roll.Object.Get<Rectangle>()!;
        sheet.Pivot = new(.5f, 1);
        roll.Object.SetParent(panel);
        panel.With(new ScrollView { Content = sheet }).With(new CreditsStaffAnimation());
        for (var block = 1; block <= RollTexts.Blocks; block++)
            Block($"roll{block}", 700 + block * 380, roll);

        Runs(
            new RollTexts_Component(),
            new ep8_room_endingcredits_Component
            {
                CreditsPanel = panel,
                VellmoorContent = Block("VellmoorContent", AtRest, roll),
                QuillhartContent = Block("QuillhartContent", AtRest, roll),
            }
        );
    }

    ObjectBuilder Block(string name, float y, ObjectBuilder roll)
    {
        var words = ScreenText(name, 960, y, 1400, 320, 44).NotSaved();
        words.Object.SetParent(roll);
        return words;
    }
}
