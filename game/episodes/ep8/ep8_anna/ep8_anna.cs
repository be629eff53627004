namespace Lantern.Rooms;

/// <summary>A close-up: Anna from behind in a ring of limelight, with threads at her hair and shoulders. There is no way out but to touch her.</summary>
public sealed class ep8_anna : CloseUp
{
    const string Figure = "800,130 1120,130 1130,560 1320,680 1320,820 600,820 600,680 790,560";

    /// <summary>Seconds of pure white before the memory: any longer, and it hurts.</summary>
    const float White = .8f;

    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep8HouseMoods.Soot;
        (Glare, Haze) = (.1f, 0);
        Backlight(1000, 400, 1100, .2f);
        Mass(.78f, "~1010,-40 ~1330,90 ~1460,410 ~1330,730 ~1010,860 ~690,730 ~560,410 ~690,90", low: .5f, Cover.Paper);
        Shadow(1190, 500, Ep8Anna.Back().Put(Ep8Anna.Head()), 1.05f, 1.15f, lean: .1f, depth: .55f);
        Paste(690, 680, Ep8Rigging.Flown(new Cut()), .1f);
        Paste(1230, 680, Ep8Rigging.Flown(new Cut()), .1f);
        Murk(960, 420, 1100, .7f);
        Paste(960, 520, Ep8Anna.Back(), .06f);

        // her hair is flown out, and there is only a shadow under it
        var lifts = Enumerable
            .Range(0, 5)
            .Select(step => Ep8Anna.Shadow().Silhouette(-1).Sized(.8f + step * .05f).Put(Ep8Anna.Wig(step * step * 18, step * -3)));
        var anna = Hang(960, 520, Ep8Anna.Head(), "INT_ANNA_FP").Tone(.05f).NotSaved().State("take_off", 1.28f, [.. lifts]);
        anna.Within(Figure)
            .Hotspot(
                new ep8_anna_anna_react_Component
                {
                    Animator = anna,
                    take_off_state_name = "take_off",
                    Pause_in_black = White,
                }
            );
        Group("ANNA_FP", anna).TakesTurns();

        var shadow = Hang(960, 520, Ep8Anna.Shadow(), "INT_SHADOW_FP").NotSaved().Within(Figure);
        Group("SHADOW_FP", shadow.Hotspot(new ep8_anna_shadow_react_Component { Pause_in_black = White })).TakesTurns().Hidden();

        Runs(new ep8_room_anna_Component());
    }
}
