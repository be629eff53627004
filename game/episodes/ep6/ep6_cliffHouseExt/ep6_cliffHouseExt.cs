namespace Lantern.Rooms;

/// <summary>A shut cottage on the far headland, with crows along its ridge and a crack in the turf beside it.</summary>
public sealed class ep6_cliffHouseExt : RoomScene
{
    protected override void Build()
    {
        (Width, Mood) = (2400, Moods.Mist);
        Backlight(1700, 380, 1500);
        Sea(480, 620);
        Meadow();
        Stand(1150, HouseWall(700, 620));
        Stand(200, GatePosts(), "DOOR_CLIFFHOUSEXT_MAP").LeadsTo<ep6_map>().StandsOpen();
        ServiceDoor<ep6_cliffHouseInt>(1150);
        Hang(1400, 200, Crow()).Hotspot("INT_CLIFFHOUSE_CROWS");

        // he looks at the crack from inside the area, and from its left
        At(2120, 720, Hole().Sized(.6f)).Flat().UsedFrom(1950, 720).Hotspot("INT_CLIFFHOUSE_CRACK");
        Area("TRG_ROAR", 2060, 500, new ep6_cliffHouseExt_roro_roar_secret_Component { WaitTime = 12, CLOSEDCAPTION_ID = "SFX_RORO_ROAR" });
        Runs(new ep6_room_cliffHouseExt_Component { SpawnPoints = Spawns });
    }
}
