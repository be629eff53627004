using SkiaSharp;

namespace Lantern.Rooms;

/// <summary>The company of all the plays has the boxes for once: each takes a bow as his name rolls up the dark curtain, and all have gone before the last words.</summary>
public sealed class ep8_endingcredits : LastRoom
{
    const float Seconds = 30;
    const float RollHeight = 4200;
    const float LineHeight = 58;

    /// <summary>In the middle of the view when the roll has come to rest.</summary>
    const float AtRest = RollHeight - Scene.Height / 2f;

    protected override void Build()
    {
        House();
        var panel = ViewText("panel", 960, 540, Scene.View, Scene.Height).NotSaved();
        var roll = ViewText("roll", 960, 0, 1400, RollHeight, 44).NotSaved();
        var sheet = roll.Object.Get<Rectangle>()!;
        sheet.Pivot = new(.5f, 1);
        roll.Object.SetParent(panel);
        panel.With(new ScrollView { Content = sheet }).With(new CreditsStaffAnimation());
        Title().SetParent(roll, keepsPlace: false);
        for (var block = 1; block <= RollTexts.Blocks; block++)
            Block($"roll{block}", MiddleOf(block), roll);

        Runs(
            new RollTexts_Component(),
            new ep8_room_endingcredits_Component
            {
                CreditsPanel = panel,
                CreditsTime = Seconds,
                VellmoorContent = Block("VellmoorContent", AtRest, roll),
                QuillhartContent = Block("QuillhartContent", AtRest, roll),
            }
        );
    }

    static SceneObject Title()
    {
        var title = new ControlBuilder("title", SKRect.Create(0, 0, 720, 270));
        Logo.AddTo(title, "logo", 0, 0);
        title.Get<Rectangle>().At = new(0, -MiddleOf(0));
        return title;
    }

    /// <summary>Of a block of words, from the upper edge of the roll.</summary>
    static float MiddleOf(int block) => 1080 + block * 380;

    /// <summary>When that line of it, of four, is in the middle of the view.</summary>
    static float Read(int block, int line) => (MiddleOf(block) + (line - 2.5f) * LineHeight - Scene.Height / 2f) / (RollHeight - Scene.Height) * Seconds;

    void House()
    {
        Mood = Ep8Auditorium.Gala;
        Glare = .2f;
        Haze = 0;
        Heavens(960, 1080, .1f, .36f);
        Paste(960, 0, Folds(1200, 1080), .1f);
        AtFirst(
            Seconds,
            Box(206, 360, new(People.Verare, Read(2, 1)), new(People.Ziridur, Read(1, 4))),
            Box(206, 720, new(People.Zavavir, Read(1, 2)), new(People.Anna, Read(2, 2))),
            Box(206, 1080, new(People.Roro, Read(1, 3)), new(People.Varaza, Read(1, 1))),
            Box(1714, 360, new(People.Zuduzev, Read(2, 4)), new(People.Sister with { Held = Held.None }, Read(2, 3))),
            Box(1714, 720, new(People.Rururi, Read(3, 2)), new(People.Rizadavu, Read(3, 3))),
            Box(1714, 1080, new(People.Vezir, Read(3, 1)), new(People.Zizuvuraz, Read(3, 4), Bowler()))
        );
    }

    /// <summary>They leave from below, and the two of a box one after the other.</summary>
    Cue Box(float x, float y, Guest one, Guest other)
    {
        var leaves = 27.4f - y / 360 * .7f;
        var looks = new Dictionary<(Cut, Cut), Cut>();
        var box = Paste(x, y, Look(0), .05f);
        return (x < 960 ? box : box.Flip()).Cue.Looks(Look);

        Cut Look(float time)
        {
            var (first, second) = (one.Look(time, leaves), other.Look(time, leaves + .4f));
            if (!looks.TryGetValue((first, second), out var look))
                looks[(first, second)] = look = Ep8Auditorium.BoxFor(new Cut().Put(first, -76, 10, .82f).Put(second, 50, 10, .82f));
            return look;
        }
    }

    ObjectBuilder Block(string name, float y, ObjectBuilder roll)
    {
        var words = ViewText(name, 960, y, 1400, 320, 44).NotSaved();
        words.Object.SetParent(roll);
        return words;
    }
}
