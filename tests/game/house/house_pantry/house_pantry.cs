namespace Lantern.Rooms;

/// <summary>The pantry: a barrel, what the bell lacks, and a door that opens only to those who ring.</summary>
public sealed class house_pantry : HouseRoom
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Lit(900, 300, 1000, .86f);
        Floor(Ground.Slabs);
        Wall(Cover.Planks);
        Stand(420, PanelDoor()).LeadsTo<house_hall>(open: PanelDoor(open: true));
        At(1150, 660, Barrel()).Hot("INT_BARREL").Takes("CMB_BARREL", ("INV_BELL", "BARREL_BELL"));
        At(1400, 700, Crate()).On(0, Items.Key(), "GFX_CLAPPER").PickUp("INV_CLAPPER");
        Stand(780, PanelDoor()).LeadsTo<house_cellar>(PanelDoor(open: true), Locked("CELLAR_LOCKED")).Takes("CMB_CELLAR_DOOR");
        Plays(new house_room_Component { Spawnpoints = Spawns, Song = Upstairs });
    }
}
