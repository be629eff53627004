/*
 * Builds the maze around its piano, on the set shared with the mirrored maze. The glass, its
 * reflection, the music sheet and the fitted key are placed at once but hidden, to be shown by
 * name when wanted. The piano's inspection graph decides whether he may play.
 */
namespace Lantern.Rooms;

/// <summary>The heart of the maze, with a piano that lacks a key and its music.</summary>
public sealed class ep8_maze : Ep8MazeSet
{
    protected override void Build()
    {
        var set = Set("GFX_MAZE_GLASS");

        set.Way.LeadsTo<ep8_beach>().StandsOpen();
        set.Glass.Hidden().LeadsTo<ep8_mazeMirror>(null, new MazeGlass_Component()).StandsOpen();
        Reflected("MirrorCharacterEP8_maze", set.Glass).Hidden();
        set.Hedge.Hotspot("INT_MAZE_HEDGE").Refuses(("INV_ROOT", "ROOT_WITH_HEDGE"));
        Spawn<ep8_piano>(PianoPlace - 230, 750);

        // he reaches it from the left
        var piano = Piece(PianoPlace, 716, Ep8Maze.Piano().Sized(.8f)).UsedFrom(PianoPlace - 200, 736);
        piano.Hotspot("INT_MAZE_PIANO", new ep8_maze_piano_inspect_Component());
        piano.AcceptsItems("CMB_PIANO", ("INV_JAW", "PIANO_WITH_JAW"), ("INV_POSTER", "PIANO_WITH_POSTER"), ("INV_SCHOOLKEY", "PIANO_WITH_SCHOOLKEY"));
        Hang(PianoPlace, 554, Items.MusicSheet(), "GFX_MUSICSHEET_PIANO").Hidden();

        // Same place and same size of .8 as the piano, so the key fits into the keyboard when
        // shown.
        Piece(PianoPlace, 716, Ep8Maze.FittedKey().Sized(.8f), "GFX_PIANOKEY_FITTED").Hidden();
        Runs(new ep8_room_Maze_Component { SpawnPoints = Spawns });
    }
}
