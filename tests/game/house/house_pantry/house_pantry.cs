namespace Lantern.Rooms;

/// <summary>The pantry: one way in, and a hole that leads nowhere yet.</summary>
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
        At(1400, 700, Crate());
        Plays(new house_room_Component { Spawnpoints = Spawns });
    }
}
