namespace Lantern.Rooms;

/// <summary>The pantry: a barrel, what the bell lacks, and a door that opens only to those who ring.</summary>
public sealed class house_pantry : HouseRoom
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(900, 300, 1000, .86f);
        Floor(Ground.Slabs);
        Wall(Cover.Planks);
        Stand(420, PanelDoor()).LeadsTo<house_hall>(open: PanelDoor(open: true));
        At(1150, 660, Barrel()).Hotspot("INT_BARREL").AcceptsItems("CMB_BARREL", ("INV_BELL", "BARREL_BELL"));
        At(1400, 700, Crate()).On(0, Items.Key(), "GFX_CLAPPER").PickUp("INV_CLAPPER");
        Stand(780, PanelDoor()).LeadsTo<house_cellar>(PanelDoor(open: true), Locked("CELLAR_LOCKED")).AcceptsItems("CMB_CELLAR_DOOR");
        Runs(new house_room_Component { Spawnpoints = Spawns, Song = Upstairs });
    }
}
