namespace Lantern.Rooms;

/// <summary>The study that evening: Rizadavu has found the diary.</summary>
public sealed class ep6_closedRoomDiary : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Claret, Cover.Panels);
        Stand(200, PanelDoor());
        Stand(1620, Desk());
        Spawn<ep6_kitchen>(700, 740);
        Bystander(1380, 700, Ep6Cast.rizadavuReading, name: "GFX_RIZADAVU_CLOSEDROOM_DIARY").Speaks();
        Runs(new ep6_room_closedRoomDiary_Component { SpawnPoints = Spawns, RizadavuRP = Point(1190, 720) });
    }
}
