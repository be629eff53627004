namespace Lantern.Rooms;

/// <summary>The servants' passage between hall and kitchen.</summary>
public sealed class ep6_downCorridor : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Dust, Cover.Plaster, Ground.Slabs);
        Doorway<ep6_hall>(300);
        ServiceDoor<ep6_kitchen>(1620);
        Stand(1150, PlankDoor(), "DOOR_DOWNCORRIDOR_SERVANTROOM").LeadsTo<ep6_servantsRoom>(PlankDoor(open: true), Locked("SERVANTROOM_LOCKED"));
        Hang(720, 330, BellBoard()).Hotspot("INT_BELLS");
        Runs(new ep6_room_DownCorridor_Component { SpawnPoints = Spawns });
    }
}
