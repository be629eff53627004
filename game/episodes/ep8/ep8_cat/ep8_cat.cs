namespace Lantern.Rooms;

/// <summary>A close-up: the head of the dead cat, with a golden key in its mouth. There is no way out but to take it.</summary>
public sealed class ep8_cat : CloseUp
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(960, 420, 1000, .8f);
        Wall(Cover.Stone);

        var cat = Hang(960, 800, Cat().Fallen().Sized(5));
        Hang(760, 640, Items.Key(gold: true).Tipped(60).Sized(2), "GFX_CAT_KEY");
        Spot("500,300 1400,300 1400,800 500,800").Hotspot("INT_CAT_MOUTH", new ep8_cat_react_Component()).Highlights(cat);

        Runs(new ep8_room_cat_Component());
    }
}
