namespace Lantern.Rooms;

/// <summary>The beach. Mirror and maze are there from Roro's first memory to his last; then a bare cliff is.</summary>
public sealed class ep8_beach : Ep8BeachSet
{
    protected override void Build()
    {
        var set = Set("beach-mirror", "beach-maze-door");

        Piece(2630, 704, Curtained(170, 330), "DOOR_BEACH_HUB2").UsedFrom(2630, 730).NotSaved().LeadsTo<ep8_hub2>().StandsOpen();
        Roll(set.Moving);
        set.School.LeadsTo<ep8_school>().StandsOpen();
        set.Waves.Hotspot("INT_BEACH_WAVES").Refuses(("INV_ROOT", "ROOT_WITH_WAVES"));
        Spot("1130,60 1800,60 1800,520 1130,520").UsedFrom(1560, 790).Hotspot("INT_GREAT_WAVE");
        Spot("1150,415 1350,415 1350,575 1150,575").UsedFrom(1050, 770).Hotspot("INT_PAPER_BOAT");
        set.Maze.Hidden().LeadsTo<ep8_maze>().StandsOpen();
        set.Mirror.Hidden().LeadsTo<ep8_beachMirror>().StandsOpen().ChosenFromNear();
        Reflected("MirrorCharacterEP8_beach", set.Mirror).Hidden();
        Piece(500, 706, Ep8Sea.Cliff(), "GFX_CLIFF").UsedFrom(1020, 750).Hidden().Hotspot("INT_CLIFF").TakesTurns();

        Runs(new ep8_room_beach_Component { SpawnPoints = Spawns });
    }
}
