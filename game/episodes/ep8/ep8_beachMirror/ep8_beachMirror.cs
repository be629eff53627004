namespace Lantern.Rooms;

/// <summary>The beach behind the mirror. Here the school's arch leads round to its yard.</summary>
public sealed class ep8_beachMirror : Ep8BeachSet
{
    protected override bool BehindGlass => true;

    protected override void Build()
    {
        var set = Set();
        Mirrored();
        Roll(set.Moving);

        set.Mirror.LeadsTo<ep8_beach>(null, new ep8_beachMirror_door_beach_logic_Component()).StandsOpen();
        Reflected("MirrorCharacterEP8_beachmirror", set.Mirror);
        set.Maze.LeadsTo<ep8_mazeMirror>().StandsOpen();
        set.School.LeadsTo<ep8_schoolBackyardMirror>().StandsOpen();
        set.Waves.Hotspot("INT_MIRRORED_WAVES");

        Spot("1590,210 1830,210 1830,450 1590,450").UsedFrom(1730, 790).Hotspot("INT_BLACK_MOON");
        Spot("900,20 1840,20 1840,210 1590,210 1590,480 900,480").UsedFrom(1240, 790).Hotspot("INT_HANGING_SEA");
        Runs(new ep8_room_beachMirror_Component { SpawnPoints = Spawns });
    }
}
