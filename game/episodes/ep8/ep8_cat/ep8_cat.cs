namespace Lantern.Rooms;

/// <summary>A close-up: the stitched head of the cat, its lips sewn up over a golden key, and the crows looking on. There is no way out but to take it.</summary>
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
            2.5f,
            [
                key
                    .Cue.Seen(.3f, fade: .2f)
                    .Goes((.3f, 900, 742), (.9f, 700, 760), (1.1f, 706, 752), (1.9f, 540, 730), (2.5f, -300, 660))
                    .Turns(time => 24 * Easing.Between(time, 1.6f, 2.5f)),
            ]
        );
        var tongue = Hang(1060, 810, Ep8HouseProps.CatsTongue(), "GFX_CAT_TONGUE").NotSaved();
        tongue.State("Lifts", 2.5f, [tongue.Cue.Turns(time => -7 * Easing.Between(time, .8f, 1.1f) + 7 * Easing.Between(time, 1.8f, 2.1f))]);
        Cut[] parting = [.. Enumerable.Range(0, 7).Select(step => Ep8HouseProps.SewnLips(step / 6f))];
        var lips = Hang(1060, 810, parting[0], "GFX_CAT_LIPS").Tone(.06f);
        lips.State("Part", .5f, [lips.Cue.Looks(time => parting[(int)(6 * Easing.Between(time, 0, .4f))]).Vanishes(.45f)]);

        // three places in which somebody might have hidden it
        Spot("860,370 1000,370 1000,490 860,490").Hotspot("INT_CAT_EYE").Highlights(cat);
        Spot("1500,520 1780,520 1780,850 1500,850").Hotspot("INT_CAT_SEAM").Highlights(cat);
        Spot("660,540 1070,540 1070,820 660,820").Hotspot("INT_CAT_MOUTH", new ep8_cat_react_Component()).Highlights(cat);

        Runs(new ep8_room_cat_Component());
    }
}
