namespace Lantern.Rooms;

/// <summary>A burnt-out living room, open to the sky, with a trapdoor in its floor.</summary>
public sealed class ep7_burntHouseInt : VillageRoom
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(1000, 300, 1300);
        Floor();
        LitWay<ep7_burntHouseExt>(260, 650, Archway());
        Stand(900, Fireplace(lit: false)).Hotspot("INT_BURNT_HEARTH");
        At(1620, 700, Table().Put(Bowl(), -60, 150).Put(Bowl(), 70, 150)).Hotspot("INT_BURNT_TABLE");
        At(1250, 790, Trapdoor()).Flat().UsedFrom(1060, 780).LeadsTo<ep7_brewery>(Hatchway(), new ep7_brewery_door_Component());
        Runs(new ep7_room_burntHouseInt_Component { SpawnPoints = Spawns });
    }
}
