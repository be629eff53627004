namespace Lantern.Rooms;

/// <summary>A street of house fronts that ends at the school and the graveyard's turnstile.</summary>
public sealed class ep7_schoolSt : VillageRoom
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(900, 380, 1500);
        Floor(Ground.Cobbles);
        RightEdge.LeadsTo<ep7_quay>();
        Stand(800, HouseWall(640, 620));
        Stand(800, PanelDoor(), "DOOR_SCHOOLST_SCHOOL").LeadsTo<ep7_school>(PanelDoor(open: true));
        Stand(1450, House(380, 520, 3)).Hotspot("INT_SCHOOLST_HOUSE");

        // the graveyard lets people out here, and nobody in
        Stand(250, Gate()).Hotspot("INT_TURNSTILE");
        Spawn<ep7_graveyard>(300, 740);
        Runs(new ep7_room_schoolSt_Component { SpawnPoints = Spawns });
    }
}
