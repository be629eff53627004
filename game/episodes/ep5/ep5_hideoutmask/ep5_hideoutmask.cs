namespace Lantern.Rooms;

/// <summary>A close-up: a white mask in a hood full of straw, before the turning drum; the chest below it breathes.</summary>
public sealed class ep5_hideoutmask : CloseUp
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        (Mood, Glare) = (Ep5CityMoods.Copper, .3f);
        Backlight(1000, 380, 1500);
        Gleam(960, 400, 1300, 1100, .6f);
        Wall(Cover.Stone);
        Paste(960, 1080, Ep5Understudy.Hose("-400,200 ~-620,260 ~-700,520 ~-560,800 -640,1120", 44), .1f);
        Paste(960, 1080, Ep5Understudy.Hose("400,200 ~640,180 ~820,260 1000,220", 54), .08f);
        var drum = Hang(1380, 500, Ep5Understudy.Drum().Muted().Sized(1.4f)).Tone(.22f);
        var chest = Hang(960, 1078, Ep5Understudy.Chest(), "GFX_STRAW_CHEST").Tone(.08f).NotSaved();
        Hang(960, 390, Ep5Understudy.Hood(), "GFX_STRAW_HOOD").Tone(.08f).NotSaved();
        Hang(960, 570, Items.Mask().Sized(3.4f), "INT_MASK").Hotspot(new ep5_hideoutmask_int_mask_Component());
        var taken = Hang(960, 570, Items.Mask().Sized(3.4f), "GFX_MASK_IN_HAND").OverPeople().Hidden().NotSaved();
        taken.State(
            "ComesOff",
            1.8f,
            [
                taken
                    .Cue.Seen(0, 1.8f, .01f)
                    .Goes((0, 960, 570), (.35f, 980, 566), (.8f, 900, 600), (1.7f, 560, 1700))
                    .Turns(time => 24 * Easing.Between(time, .3f, 1.4f))
                    .Grows(time => 1 + .5f * Easing.Between(time, .3f, 1.6f)),
            ]
        );
        WayBack<ep5_hideout>();
        Always(3.75f, drum.Cue.Turns(time => 24 * time), chest.Cue.Grows(time => 1.025f - .025f * float.CosPi(time / 1.875f)));
        Runs(new ep5_hideoutmask_Component());
    }
}
