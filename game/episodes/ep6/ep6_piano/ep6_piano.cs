/*
 * Builds the piano chamber of the maze in one pass of Build. The tiled walls, the floor and the
 * light come first, then the walkable area, then the things that can be used. The door leads back
 * to ep6_maze, and the room graph is started last, with the spawn points handed to it.
 */
namespace Lantern.Rooms;

/// <summary>A grand piano in a tiled cistern, just out of the light of a grating; chalky hands have gone up the wall behind it.</summary>
public sealed class ep6_piano : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Depth(back: 600, far: .62f, near: .8f, vanishing: 1200, tone: .08f);
        Backlight(1200, 380, 1000, .5f);
        Mass(.06f, "-9,-9 1929,-9 1929,640 -9,640", low: .22f, Cover.Tiles);
        Mass(.2f, "660,640 660,330 ~800,70 ~1200,-70 ~1600,70 1740,330 1740,640", low: .4f);
        Mass(.52f, "730,600 730,340 ~860,110 ~1200,-10 ~1540,110 1670,340 1670,600", low: .92f, Cover.Tiles);
        Paving(Ground.Tiles, "-9,640 660,640 730,600 1670,600 1740,640 1929,640 1929,1080 -9,1080", .62f, .16f, turn: 45);
        // Drawn from the same GrandPiano picture as the piano itself, so a change to that drawing
        // changes its shadow too.
        Shadow(1330, 600, Ep6Prompter.GrandPiano(), 1.1f, 1.1f, lean: .1f, depth: .3f);
        Murk(1150, 480, 900, .7f);
        Ray("560,0 700,0 1180,900 700,900", .7f, .1f);
        Walk = "240,656 700,656 760,630 1640,630 1700,800 220,800";

        Paste(320, 642, DoorAjar(), .06f, .8f).UsedFrom(320, 668).LeadsTo<ep6_maze>().StandsOpen();
        // For i = 0, 1, 2, 3 the prints land at (0,0), (90,100), (180,100) and (270,200); the odd
        // ones are flipped, so left and right hands climb in turn.
        var prints = new Cut().Repeat(4, (cut, i) => cut.Put(Ep6Prompter.Handprint(), i * 90, i * 50 + i % 2 * 50, turn: -20, flip: i % 2 == 1));
        Paste(900, 330, prints, .5f).UsedFrom(820, 660).Hotspot("INT_PIANO_HANDS");
        At(1300, 690, Ep6Prompter.GrandPiano()).Size(1.25f).UsedFrom(1030, 670).Hotspot("INT_MAZE_PIANO");
        At(960, 736, Ep6Prompter.CrushedStool()).Size(1.2f).Flat().UsedFrom(800, 740).Hotspot("INT_PIANO_STOOL");
        Runs(new ep6_room_piano_Component { SpawnPoints = Spawns });
    }
}
