namespace Lantern.Rooms;

/// <summary>The heart of the maze, with a piano that lacks a key and its music.</summary>
public sealed class ep8_maze : Ep8MazeSet
{
    protected override void Build()
    {
        Mood = Moods.Moss;
        var set = Set();

        set.Way.LeadsTo<ep8_beach>().StandsOpen();
        set.Hedge.Hotspot("INT_MAZE_HEDGE");
        Spawn<ep8_piano>(PianoPlace - 160, 690);

        // he reaches it from the left
        var piano = Stand(PianoPlace, Piano()).UsedFrom(PianoPlace - 160, 660);
        piano.Hotspot("INT_MAZE_PIANO", new ep8_maze_piano_inspect_Component());
        piano.AcceptsItems("CMB_PIANO", ("INV_JAW", "PIANO_WITH_JAW"), ("INV_POSTER", "PIANO_WITH_POSTER"), ("INV_SCHOOLKEY", "PIANO_WITH_SCHOOLKEY"));
        Hang(PianoPlace, 470, Items.MusicSheet(), "GFX_MUSICSHEET_PIANO").Hidden();

        Runs(new ep8_room_Maze_Component { SpawnPoints = Spawns });
    }
}
