namespace Lantern.Rooms;

/// <summary>The beach behind the mirror. Here the school's arch leads round to its yard.</summary>
public sealed class ep8_beachMirror : Ep8BeachSet
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        var set = Set();
        Mirrored();

        set.Mirror.LeadsTo<ep8_beach>(null, new ep8_beachMirror_door_beach_logic_Component()).StandsOpen();
        set.Maze.LeadsTo<ep8_mazeMirror>().StandsOpen();
        set.School.LeadsTo<ep8_schoolBackyardMirror>().StandsOpen();
        set.Waves.Hotspot("INT_MIRRORED_WAVES");

        Runs(new ep8_room_beachMirror_Component { SpawnPoints = Spawns });
    }
}
