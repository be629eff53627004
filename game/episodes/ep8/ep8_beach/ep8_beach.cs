namespace Lantern.Rooms;

/// <summary>The beach. Mirror and maze are there from Roro's first memory to his last; then a bare cliff is.</summary>
public sealed class ep8_beach : Ep8BeachSet
{
    protected override void Build()
    {
        Mood = Moods.Frost;
        var set = Set("beach-mirror", "beach-maze-door");

        Stand(2600, GatePosts(), "DOOR_BEACH_HUB2").NotSaved().LeadsTo<ep8_hub2>().StandsOpen();
        set.School.LeadsTo<ep8_school>().StandsOpen();
        set.Waves.Hotspot("INT_BEACH_WAVES");
        set.Maze.Hidden().LeadsTo<ep8_maze>().StandsOpen();
        set.Mirror.Hidden().LeadsTo<ep8_beachMirror>().StandsOpen();
        ReflectionBeyond("MirrorCharacterEP8_beach", "Zizuvuraz", set.Mirror);
        Stand(520, Rock(800, 560), "GFX_CLIFF").Hidden().Hotspot("INT_CLIFF").TakesTurns();

        Runs(new ep8_room_beach_Component { SpawnPoints = Spawns });
    }
}
