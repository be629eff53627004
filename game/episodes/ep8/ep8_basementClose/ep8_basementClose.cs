namespace Lantern.Rooms;

/// <summary>A close-up: the shadow's profile on the stones, with its jaw going. There is no way out but to hear it.</summary>
public sealed class ep8_basementClose : CloseUp
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep8HouseMoods.Soot;
        (Glare, Haze) = (.1f, 0);
        Backlight(1200, 480, 1100, .2f);
        Mass(.68f, "200,1080 200,520 ~400,130 ~1000,-30 ~1600,130 1800,520 1800,1080", low: .95f, Cover.Stone);
        Shadow(1470, 1040, Ep8HouseProps.CagedKey(), 3.2f, 4f, lean: .04f, depth: .5f);
        Murk(1080, 500, 1150, .9f);

        var listen = new ep8_basement_shadow_inspect_Component
        {
            InspectPhrase2 = "BASEMENT_SHADOW_HEARD",
            FadeOutDuration = 3,
            Pause_in_black = 1,
        };
        var head = Hang(760, 520, Ep8Shades.OldMansHead()).Tone(.03f);
        Spot("400,80 1000,80 1000,350 780,540 400,620").Hotspot("INT_BASEMENT_SHADOW_BROW").Highlights(head);
        Spot("1250,250 1700,250 1700,1040 1250,1040").Hotspot("INT_BASEMENT_SHADOW_KEY");
        Spot("790,530 980,370 1150,470 1150,860 790,860").Hotspot("INT_BASEMENT_SHADOW_MOUTH", listen).Highlights(head);
        var jaw = Hang(760, 520, Ep8Shades.OldMansJaw(), "GFX_BASEMENT_JAW").Tone(.02f).NotSaved();
        jaw.Prop!.Edge = 0;
        Always(MathF.Tau, jaw.Cue.Turns(time => -9 * MathF.Abs(MathF.Sin(time * 4) * MathF.Cos(time))));
        Blackout("black_bg").NotSaved();

        Runs(new ep8_room_basementClose_Component { Voice = Text(570, 900, 35, autohide: true) });
    }
}
