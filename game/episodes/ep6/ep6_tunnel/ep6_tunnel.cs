namespace Lantern.Rooms;

/// <summary>Behind the fireplace: steps, a note on the floor, and the mouth of the maze.</summary>
public sealed class ep6_tunnel : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(1500, 380, 1200, .8f);
        Floor(Ground.Cobbles);
        Wall(Cover.Stone);

        // he goes left into the maze, whose first room he enters from the right
        Stand(1620, CellarSteps(), "DOOR_TUNNEL_CLIFFHOUSEINT").LeadsTo<ep6_cliffHouseInt>().StandsOpen();
        Stand(340, Caverns.CaveMouth(3), "DOOR_TUNNEL_MAZE").LeadsTo<ep6_maze>().StandsOpen();
        At(960, 730, Note(), "INT_TUNNEL_NOTE").Size(1.6f).Flat().Hotspot(new ep6_tunnel_int_note_Component());
        Runs(new ep6_room_tunnel_Component { SpawnPoints = Spawns });
    }
}
