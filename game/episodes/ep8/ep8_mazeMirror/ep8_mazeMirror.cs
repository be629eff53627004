/*
 * Builds the mirrored maze: the way to the mirrored beach, the glass back to ep8_maze, the wrecked
 * piano and the key lying beside it. The spider shadow and the area that sets off the meeting are
 * placed hidden. The meeting graph is handed the shadow and the spot where he is to stand.
 */
namespace Lantern.Rooms;

/// <summary>The maze behind the mirror: the piano lies in pieces, and after the melody the long-limbed shadow stands in its place.</summary>
public sealed class ep8_mazeMirror : Ep8MazeSet
{
    /// <summary>
    /// The piano's place counted from the other end of the set, so the wreck lies where a mirror
    /// would show it. Other places here are given as distances from it.
    /// </summary>
    const float Wreck = Length - PianoPlace;

    protected override bool BehindGlass => true;

    protected override void Build()
    {
        var set = Set();
        Mirrored();

        set.Way.LeadsTo<ep8_beachMirror>().StandsOpen();
        set.Glass.LeadsTo<ep8_maze>(null, new MirroredMazeGlass_Component()).StandsOpen();
        Reflected("MirrorCharacterEP8_mazemirror", set.Glass);
        set.Hedge.Hotspot("INT_MIRRORED_HEDGE");
        Hang(Wreck, 716, Ep8Maze.Strings(), "GFX_PIANO_STRINGS").Tone(.3f);
        // Used from the right, while the whole piano is used from the left, as befits a mirror
        // image.
        Piece(Wreck, 716, Ep8Maze.Wreck().Sized(.7f), "INT_BROKEN_PIANO")
            .UsedFrom(Wreck + 220, 736)
            .Hotspot("INT_BROKEN_PIANO")
            .Refuses(("INV_MUSICSHEET", "SHEET_WITH_WRECK"), ("INV_PIANOKEY", "KEY_WITH_WRECK"), ("INV_SCHOOLKEY", "SCHOOLKEY_WITH_WRECK"));
        At(Wreck + 260, 800, Ep8Finds.PianoKey().Fallen().Sized(1.2f), "INT_PIANOKEY").Flat().PickUp("INV_PIANOKEY", "PIANOKEY_TAKEN");

        // the area lies between the way in and the shadow, with the shadow in view
        var looks = Ep8Shades.OnStrings(.8f, size: 1.1f);
        var spider = Piece(Wreck, 724, looks[0], "GFX_SPIDER_SHADOW").UsedFrom(Wreck + 400, 760);
        // The shadow grows as it comes. At time 3.4 it has gone 306 to the right and about 48
        // down, and is 1.41 times its size, which leaves it 94 short of his spot at Wreck + 400.
        spider
            .Loops("Idle", 2.4f, looks)
            .Loops("Notices", 1.2f, looks)
            .State("Comes", 3.4f, [spider.Cue.Cycles(4, looks).Goes(time => new(Wreck + 90 * time, 724 + 14 * time)).Grows(time => 1 + .12f * time)])
            .Hidden();
        spider.Hotspot("INT_SPIDER_SHADOW", new ep8_mazeMirror_touch_spider_shade_Component());
        // The waypoint equals the place from which the shadow is used, so change both together.
        // The area lies 220 further right, and he comes to it before he reaches that spot.
        var meeting = new ep8_mazeMirror_shadow_trigger_Component { Cutscene_Waypoint = Point(Wreck + 400, 760), ShadowObjetct = spider };
        Area("TRG_SHADOW_MAZEMIRROR", Wreck + 620, 100, meeting).Hidden();

        Blackout("black_bg").NotSaved();
        Runs(new ep8_room_mazeMirror_Component { SpawnPoints = Spawns });
    }
}
