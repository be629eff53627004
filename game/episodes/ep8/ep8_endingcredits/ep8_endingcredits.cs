namespace Lantern.Rooms;

/// <summary>The company of all the plays has the boxes for once, and watches its names roll up the dark curtain.</summary>
public sealed class ep8_endingcredits : LastRoom
{
    const float RollHeight = 4200;

    /// <summary>In the middle of the view when the roll has come to rest.</summary>
    const float AtRest = RollHeight - Scene.Height / 2f;

    protected override void Build()
    {
        House();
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

    void House()
    {
        Mood = Ep8Auditorium.Gala;
        Glare = .2f;
        Haze = 0;
        Heavens(960, 1080, .1f, .36f);
        Paste(960, 0, Folds(1200, 1080), .1f);
        Figure[] left = [People.Verare, People.Ziridur, People.Zavavir, People.Anna, People.Roro, People.Varaza];
        Figure[] right = [People.Zuduzev, People.Sister with { Held = Held.None }, People.Rururi, People.Rizadavu, People.Vezir, People.Zizuvuraz];
        for (var tier = 0; tier < 3; tier++)
        {
            Paste(200, 360 + tier * 360, Ep8Auditorium.BoxFor(left[tier * 2], left[tier * 2 + 1]), .05f);
            Paste(1720, 360 + tier * 360, Ep8Auditorium.BoxFor(right[tier * 2], right[tier * 2 + 1]), .05f).Flip();
        }
    }

    ObjectBuilder Block(string name, float y, ObjectBuilder roll)
    {
        var words = ScreenText(name, 960, y, 1400, 320, 44).NotSaved();
        words.Object.SetParent(roll);
        return words;
    }
}
