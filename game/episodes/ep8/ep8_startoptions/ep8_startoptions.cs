namespace Lantern.Rooms;

/// <summary>The management's notice to patrons hangs on two ropes before the curtain, and the first of the audience queue on top of it.</summary>
public sealed class ep8_startoptions : Ep8Film
{
    protected override void Build()
    {
        (Mood, Glare) = (Ep8BackstageMoods.Gilding, 0);
        Backlight(960, 300, 1200, .5f);
        Paste(960, -10, Playhouse.HouseCurtain(2000, 850), .03f);
        Gleam(960, 160, 1700, 520, .6f, warm: true);
        Murk(960, 300, 1300, .9f);
        Mass(.02f, "-9,840 1929,840 1929,1090 -9,1090");
        var board = new Cut()
            .Box(-600, -580, 1200, 600, 20)
            .Flame.Line(4, "-574,-554 574,-554 574,-6 -574,-6 -574,-554")
            .Line(2, "-420,-230 -60,-230")
            .Line(2, "60,-230 420,-230");
        Paste(960, 190, Ep8Rigging.Flown(board.Put(Items.Mask(), 0, -262, .66f), 1000), .05f);
        Paste(1060, 172, Playhouse.Queue(5, 84), .02f, 1.1f);
        Paste(920, 172, Items.Lantern(), .02f);
        Text(960, 290, 44, "FT_HEADPHONES_ETC");
        Text(960, 520, 46, "FT_ACCESSIBILITY");
        Text(960, 585, 36, "FT_WHILEPLAYING");
        Text(960, 645, 36, "FT_F1_DYSLEXIA");
        Text(960, 695, 36, "FT_F2_CC");
        Text(960, 950, 42, "FT_CONTINUE");
        Runs(new ep8_startoptions_Component());
    }
}
