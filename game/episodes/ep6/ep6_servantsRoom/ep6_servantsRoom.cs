namespace Lantern.Rooms;

/// <summary>The housekeeper's room, after she has left it: a stripped bed and a chest.</summary>
public sealed class ep6_servantsRoom : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Rafters, Cover.Plaster);
        Stand(420, PlankDoor(), "DOOR_SERVANTROOM_DOWNCORRIDOR").LeadsTo<ep6_downCorridor>(PlankDoor(open: true));
        Stand(1450, IronBed(made: false)).Hotspot("INT_SE_BED");
        Hang(700, 400, Aprons()).Hotspot("INT_SE_APRONS");
        var chest = At(1000, 680, Ep6Manor.Chest(false), "GFX_SE_CHEST").States(("Closed", Ep6Manor.Chest(false)), ("Open", Ep6Manor.Chest(true)));
        Over(1000, 680, 190, 120).Hotspot("INT_SE_CHEST", new ep6_servantRoom_chest_react_Component { LookAt = chest }).Highlights(chest);
        Over(1000, 680, 190, 120).Hotspot("INT_SE_CHEST2").Highlights(chest).Hidden();
        Runs(new ep6_room_servantRoom_Component { SpawnPoints = Spawns });
    }
}
