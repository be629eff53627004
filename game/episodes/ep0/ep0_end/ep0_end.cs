/*
 * Lays out the playbill: backdrop, curtains, dishes and four texts. The ep0_End graph finds these
 * texts by name, so a key renamed here must be renamed there too.
 */
namespace Lantern.Rooms;

/// <summary>A playbill for the second season. No room leads here.</summary>
public sealed class ep0_end : ExtraRoom
{
    protected override void Build()
    {
        Mood = Moods.Plush;
        Backlight(960, 420, 900, .5f);
        Paste(960, 1000, Ep0Rite.Sign(), .3f);
        Paste(0, 1080, Ep0Rite.Tab(), .42f, 1.27f);
        Paste(1920, 1080, Ep0Rite.Tab(), .42f, 1.27f).Flip();
        Hang(960, -20, Valance(2100, 150, 9));
        foreach (var x in new[] { 480, 1440 })
            Hang(x, 1020, Ep0Rite.Dish(1, x)).Size(1.3f).Tone(.02f);

        Text(960, 300, 110, "FT_TITLE");
        Text(960, 440, 52, "FT_SEASON_TWO");
        Text(960, 530, 40, "FT_DATE");
        // The polygon, not the lettering, bounds the hotspot: 400 wide and 170 high round the
        // text's anchor.
        Text(960, 790, 46, "INT_CONTINUE").Within("760,660 1160,660 1160,830 760,830").Hotspot(new ep0_end_continue_react_Component()).WithoutWalking();
        Runs(new ep0_End_Component());
    }
}
