namespace Lantern.Rooms;

/// <summary>The long hall: a porter who is full, a clock, a key, and a trunk that nobody fetched.</summary>
public sealed class house_hall : HouseRoom
{
    protected override void Build()
    {
        Width = 3200;
        Mood = Moods.Velvet;
        Backlight(1250, 300, 1250, .92f);
        Floor();
        Wall(Cover.Paper, 140);

        // where one comes in
        LeftEdge.Exits<house_letter>();
        Hang(420, 330, Portrait(170, 3)).Hotspot("INT_FOUNDER");
        At(700, 650, Clock()).Hotspot("INT_CLOCK");

        // the porter, and the key behind his back
        Hang(1250, 0, Chandelier(150));
        Hang(1250, 430, Shelf(300));
        Person(1080, 665, Porter, Facing.Left).Talks("ACT_PORTER", "house_porter");
        var desk = At(1350, 700, Table(260, 130));
        desk.On(-70, TableLamp());
        desk.On(60, Items.Key(), "GFX_KEY").PickUp("INV_KEY");

        // the far end
        Hang(1900, 390, GothicWindow(220, 430));
        At(2250, 690, Trunk(260, 130), "GFX_TRUNK").Hotspot("INT_TRUNK").AcceptsItems("CMB_TRUNK");
        At(2250, 690, Casket(open: true), "GFX_TRUNK_OPEN").Size(.26f).Hidden().Hotspot("INT_TRUNK_OPEN");
        Stand(2750, PanelDoor()).LeadsTo<house_pantry>(open: PanelDoor(open: true));

        Front(1800, 1110, Armchair()).Size(1.8f);
        Runs(new house_room_Component { Spawnpoints = Spawns }, new house_porter_Component());
    }
}
