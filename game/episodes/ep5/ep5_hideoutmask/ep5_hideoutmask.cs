namespace Lantern.Rooms;

/// <summary>A close-up: the hooded figure on the chair, and its mask.</summary>
public sealed class ep5_hideoutmask : CloseUp
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(960, 420, 1000, .7f);
        Wall(Cover.Stone);
        Hang(960, 1090, new Cut().Shape("-520,0 ~-420,380 -230,460 ~-240,900 0,980 ~240,900 230,460 ~420,380 520,0"));
        Hang(960, 620, Items.Mask().Sized(3.4f), "INT_MASK").Hotspot(new ep5_hideoutmask_int_mask_Component());
        WayBack<ep5_hideout>();
        Runs(new ep5_hideoutmask_Component());
    }
}
