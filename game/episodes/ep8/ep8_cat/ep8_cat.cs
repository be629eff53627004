namespace Lantern.Rooms;

/// <summary>A close-up: the stitched head of the cat, a golden key under its tongue, and the crows looking on. There is no way out but to take it.</summary>
public sealed class ep8_cat : CloseUp
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep8HouseMoods.Amber;
        (Glare, Haze) = (.1f, 0);
        Backlight(640, 520, 1300, .95f);
        Mass(.95f, "-10,-10 1930,-10 1930,720 -10,720", low: .6f, Cover.Stone);
        Paste(20, 290, Crow(Bird.Stands), .36f, 3.6f);
        Paste(260, 290, Crow(Bird.Stands), .36f, 3.6f);
        Paste(518, 290, Crow(Bird.Pecks), .36f, 3.6f);
        Paste(814, 290, Crow(Bird.Stands), .36f, 3.6f);
        Mass(.36f, "-10,288 1100,288 1100,318 -10,318");
        Mass(.34f, "-10,600 1930,600 1930,1090 -10,1090", low: .62f);
        Shadow("620,800 1930,760 1930,1000 900,900");
        Murk(760, 560, 1250, .9f);

        var cat = Hang(1060, 810, Ep8HouseProps.CatsHead()).Tone(.06f);
        var key = Hang(700, 760, Items.Key(gold: true).Tipped(122).Sized(3.2f), "GFX_CAT_KEY");
        key.State(
            "Taken",
            1.7f,
            [key.Cue.Goes((0, 700, 760), (.3f, 706, 752), (1.1f, 540, 730), (1.7f, -300, 660)).Turns(time => 24 * Easing.Between(time, .8f, 1.7f))]
        );
        var tongue = Hang(1060, 810, Ep8HouseProps.CatsTongue(), "GFX_CAT_TONGUE").NotSaved();
        tongue.State("Lifts", 1.7f, [tongue.Cue.Turns(time => -7 * Easing.Between(time, 0, .3f) + 7 * Easing.Between(time, 1, 1.3f))]);
        Spot("500,520 1060,520 1060,820 500,820").Hotspot("INT_CAT_MOUTH", new ep8_cat_react_Component()).Highlights(cat);

        Runs(new ep8_room_cat_Component());
    }
}
