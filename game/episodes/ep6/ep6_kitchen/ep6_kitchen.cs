namespace Lantern.Rooms;

/// <summary>The kitchen of the manor. The bathroom lies next door, just near enough for a pot to stay hot.</summary>
public sealed class ep6_kitchen : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moss;
        Backlight(620, 280, 1250, .95f);
        Floor(Ground.Slabs);
        Wall(Cover.Tiles, 0);
        Stand(250, PanelDoor(), "DOOR_KITCHEN_BACKYARD").LeadsTo<ep6_backyard>(PanelDoor(open: true));
        Hang(600, 420, SlidingWindow());
        Stand(600, Sink(300));
        Stand(880, Dresser().Put(PlateRack(6), 0, 260));
        Stand(1230, Hearth(520, 840));
        Doorway<ep6_bathroom>(1620);
        NestedFrames("120,615 120,130 ~960,-30 1800,130 1800,615", 3, 1.6f, .38f);

        var cooker = At(1230, 650, Cooker(), "GFX_COOKER").States(("Cold", Cooker()), ("Lit", Cooker(lit: true))).UsedFrom(1040, 672);
        cooker.Hotspot("INT_COOKER");
        cooker.AcceptsItems("CMB_COOKER");
        At(1150, 651, Ep6Items.Teapot().Raised(194), "GFX_HOTTEAPOT").Flat().Hidden();
        At(1150, 652, new Cut().Pale.Taper(4, 20, "50,254 ~66,290 ~48,326 70,376"), "GFX_HOTTEAPOT_SMOKE").Flat().Hidden();

        var table = At(620, 790, Table(400, 140));
        table.On(-90, Ep6Items.Teapot()).PickUp("INV_TEAPOT");
        table.On(100, Items.Matches().Sized(.5f)).PickUp("INV_MATCHES");
        At(1440, 640, Barrel());

        Front(1850, 1120, Basket()).Size(2.6f);
        Runs(new ep6_room_Kitchen_Component { SpawnPoints = Spawns });
    }
}
